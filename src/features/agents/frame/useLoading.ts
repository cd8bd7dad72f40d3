import { useAtomValue, useSetAtom } from 'jotai'
import { loadingAtom, setLoadingAtom } from './loadingAtoms'

/** Controls the overlay that covers every screen during a request. For saving, use `useSave` instead. */
export function useLoading() {
  const setIsLoading = useSetAtom(setLoadingAtom)
  return { ...useAtomValue(loadingAtom), setIsLoading }
}
