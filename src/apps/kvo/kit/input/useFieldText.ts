import { useRef, useState } from 'react'

/**
 * Keeps the text of a field. Returns `value` or, if that is undefined, the typed text. Call the returned `override` to
 * replace the text until the agent types or `value` changes.
 */
export function useFieldText(value: string | undefined, initial = '') {
  const [state, setState] = useState<{ text: string; overriddenValue?: string }>({ text: initial })
  const isOverridden = state.overriddenValue !== undefined && state.overriddenValue === value
  const text = value === undefined || isOverridden ? state.text : value

  const current = useRef(text)
  current.current = text

  return {
    text,
    read: () => current.current,
    type: (typed: string) => {
      current.current = typed
      setState({ text: typed })
    },
    override: (shown: string) => {
      current.current = shown
      setState({ text: shown, overriddenValue: value })
    }
  }
}
