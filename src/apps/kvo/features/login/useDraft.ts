import { useStore } from '../../stores/StoreProvider'

/**
 * Returns what the agent last typed into a field on any sign-in screen, and a function to change it. Defaults to the
 * text of the field `other`.
 */
export function useDraft(field: string, other = field): [string, (text: string) => void] {
  const { loginDrafts } = useStore().appState
  const change = (text: string) => {
    loginDrafts[field] = text
  }
  return [loginDrafts[field] ?? loginDrafts[other] ?? '', change]
}
