import { atom } from 'jotai'

export interface LoadingState {
  isLoading: boolean
  message?: string
}

export const loadingAtom = atom<LoadingState>({ isLoading: false })

export const setLoadingAtom = atom(null, (_get, set, state: boolean | LoadingState) =>
  set(loadingAtom, typeof state === 'boolean' ? { isLoading: state } : state)
)
