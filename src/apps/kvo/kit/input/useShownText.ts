import { useRef, useState } from 'react'

/**
 * Keeps the text of a field: `value`, or the typed text if `value` is undefined. A text set with `cover` stays until
 * the agent types or `value` changes.
 */
export function useShownText(value: string | undefined, initial = '') {
  const [own, setOwn] = useState<{ text: string; covered?: string }>({ text: initial })
  const isCovered = own.covered !== undefined && own.covered === value
  const text = value === undefined || isCovered ? own.text : value

  const current = useRef(text)
  current.current = text

  return {
    text,
    read: () => current.current,
    type: (typed: string) => {
      current.current = typed
      setOwn({ text: typed })
    },
    cover: (shown: string) => {
      current.current = shown
      setOwn({ text: shown, covered: value })
    }
  }
}
