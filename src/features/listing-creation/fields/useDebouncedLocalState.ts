import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useAtomValue } from 'jotai'
import { useEffect, useRef, useState } from 'react'
import { DebouncedWrite } from './DebouncedWrite'
import { editsAtom } from './edits'

interface DebouncedText {
  /** The text stored in the draft. */
  initialValue?: string | null
  /** Stores the text. May return a promise that resolves once the text is stored. */
  onUpdate: (text: string) => unknown
  debounceMs?: number
  /** Whether two texts mean the same. If so, the input keeps showing what the agent has typed. */
  isSame?: (typed: string, stored: string) => boolean
}

const isEqual = (typed: string, stored: string) => typed === stored

/** Debounced state of a text input. Stores the last text even if the input unmounts first. */
export function useDebouncedLocalState({ initialValue, onUpdate, debounceMs = 500, isSame = isEqual }: DebouncedText) {
  const edits = useAtomValue(editsAtom)
  const [debounced] = useState(() => new DebouncedWrite(edits))
  const [localValue, setLocalValue] = useState(initialValue ?? '')
  const stored = useRef({ value: initialValue, isNew: false })
  const state = useRef<'idle' | 'typing' | Promise<unknown>>('idle')
  const update = useRef(onUpdate)
  const showStored = useEffectEvent((value: string | null | undefined) =>
    setLocalValue(typed => (isSame(typed, value ?? '') ? typed : (value ?? '')))
  )

  useEffect(() => {
    update.current = onUpdate
  })

  // The result of an earlier write must not overwrite what the agent is typing.
  useEffect(() => {
    stored.current = { value: initialValue, isNew: state.current instanceof Promise }
    if (state.current === 'idle') showStored(initialValue)
  }, [initialValue])

  async function write(text: string) {
    const written = Promise.resolve(update.current(text))
    state.current = written
    await written
    if (state.current !== written) return
    state.current = 'idle'
    if (stored.current.isNew) showStored(stored.current.value)
  }

  function handleChange(text: string) {
    state.current = 'typing'
    stored.current.isNew = false
    setLocalValue(text)
    debounced.schedule(debounceMs, () => write(text))
  }

  function clearDebounce() {
    debounced.cancel()
    state.current = 'idle'
  }

  return { localValue, handleChange, setLocalValue, clearDebounce }
}
