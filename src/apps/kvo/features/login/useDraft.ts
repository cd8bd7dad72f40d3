import { useStore } from '../../stores/StoreProvider'

/** Returns a field's latest text, whichever screen it was typed on. Defaults to that of the `other` field. */
export function useDraft(field: string, other = field): [string, (text: string) => void] {
  const { loginDrafts } = useStore().appState
  const change = (text: string) => {
    loginDrafts[field] = text
  }
  return [loginDrafts[field] ?? loginDrafts[other] ?? '', change]
}
