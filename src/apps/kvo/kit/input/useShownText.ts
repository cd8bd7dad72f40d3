import { useRef, useState } from 'react'

/**
 * The text of a field: what its owner gives it, or what was typed if the owner gives nothing.
 * A text put in through `cover` stands until the agent types or the owner gives another one.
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
