import { useEffect, useRef, useState } from 'react'

type Close = () => void

/** The close functions of all windows above the screens, the newest last. */
let windows: readonly Close[] = []
const listeners = new Set<() => void>()

function set(next: readonly Close[]) {
  windows = next
  for (const listener of [...listeners]) listener()
}
const remove = (close?: Close) => set(windows.filter(each => each !== close))

/**
 * Closes dialogs, menus and sheets like the back button, the topmost first. Call this before opening a screen that the
 * agent hasn't asked for. Windows that can't be closed stay.
 */
export function closeModals(): void {
  for (const close of [...windows].reverse()) close()
}

/** Registers how to close a window while it is shown. */
export function useOpenModal(close: Close, isShown = true): void {
  const newest = useRef(close)
  useEffect(() => {
    newest.current = close
  })
  useEffect(() => {
    if (!isShown) return
    const own = () => newest.current()
    set([...windows, own])
    return () => remove(own)
  }, [isShown])
}

/** How long a closed window takes to disappear on iPhones, in ms. */
const pause = 600

/**
 * Returns true once no other window is open, for windows that open by themselves, such as introductions. iPhones never
 * show a second window that opens while the first is open or still closing.
 */
export function useModalQueue(isWanted: boolean): boolean {
  const [hasTurn, setTurn] = useState(false)
  useEffect(() => {
    if (!isWanted) return
    let timer: ReturnType<typeof setTimeout> | undefined
    let own: Close | undefined
    const begin = () => {
      own = () => undefined
      set([...windows, own])
      setTurn(true)
    }
    const wait = () => {
      clearTimeout(timer)
      if (!own && windows.length === 0) timer = setTimeout(begin, pause)
    }
    listeners.add(wait)
    wait()
    return () => {
      listeners.delete(wait)
      clearTimeout(timer)
      setTurn(false)
      if (own) remove(own)
    }
  }, [isWanted])
  return isWanted && hasTurn
}
