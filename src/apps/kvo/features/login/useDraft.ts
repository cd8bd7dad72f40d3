import { useStore } from '../../stores/StoreProvider'

/** The newest text of a field, whichever screen it was typed on. It begins as that of the `other` one. */
export function useDraft(field: string, other = field): [string, (text: string) => void] {
  const { loginDrafts } = useStore().appState
  const change = (text: string) => {
    loginDrafts[field] = text
  }
  return [loginDrafts[field] ?? loginDrafts[other] ?? '', change]
}
