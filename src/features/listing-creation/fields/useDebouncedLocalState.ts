import { useEffectEvent } from '@platform/useEffectEvent'
import { useAtomValue } from 'jotai'
import { useEffect, useRef, useState } from 'react'
import { editsAtom } from './edits'
import { QuietTime } from './QuietTime'

interface DebouncedText {
  /** What the draft holds. */
  initialValue?: string | null
  /** A promise that it gives ends when the text is stored. */
  onUpdate: (text: string) => unknown
  debounceMs?: number
  /** Whether a typed text stands for what is stored, so that it can stay as it is. */
  isSame?: (typed: string, stored: string) => boolean
}

const isEqual = (typed: string, stored: string) => typed === stored

/** A text as the agent types it. It is written after a pause, also when its field has gone by then. */
export function useDebouncedLocalState({ initialValue, onUpdate, debounceMs = 500, isSame = isEqual }: DebouncedText) {
  const edits = useAtomValue(editsAtom)
  const [quiet] = useState(() => new QuietTime(edits))
  const [localValue, setLocalValue] = useState(initialValue ?? '')
  const stored = useRef({ value: initialValue, isNew: false })
  const state = useRef<'idle' | 'typing' | Promise<unknown>>('idle')
  const update = useRef(onUpdate)
  const take = useEffectEvent((value: string | null | undefined) =>
    setLocalValue(typed => (isSame(typed, value ?? '') ? typed : (value ?? '')))
  )

  useEffect(() => {
    update.current = onUpdate
  })

  // What an earlier write brings back must not overwrite what the agent is typing.
  useEffect(() => {
    stored.current = { value: initialValue, isNew: state.current instanceof Promise }
    if (state.current === 'idle') take(initialValue)
  }, [initialValue])

  async function write(text: string) {
    const written = Promise.resolve(update.current(text))
    state.current = written
    await written
    if (state.current !== written) return
    state.current = 'idle'
    if (stored.current.isNew) take(stored.current.value)
  }

  function handleChange(text: string) {
    state.current = 'typing'
    stored.current.isNew = false
    setLocalValue(text)
    quiet.wait(debounceMs, () => write(text))
  }

  function clearDebounce() {
    quiet.drop()
    state.current = 'idle'
  }

  return { localValue, handleChange, setLocalValue, clearDebounce }
}
