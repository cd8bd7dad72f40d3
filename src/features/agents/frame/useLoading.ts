import { useAtomValue, useSetAtom } from 'jotai'
import { loadingAtom, setLoadingAtom } from './loadingAtoms'

/** The overlay that lies above every screen while something is sent. To save what was entered, take `useSave`. */
export function useLoading() {
  const setIsLoading = useSetAtom(setLoadingAtom)
  return { ...useAtomValue(loadingAtom), setIsLoading }
}
