import { useEffect, useRef, useState } from 'react'

type Close = () => void

/** What lies above the screens, the newest last. */
let windows: readonly Close[] = []
const listeners = new Set<() => void>()

function set(next: readonly Close[]) {
  windows = next
  for (const listener of [...listeners]) listener()
}
const remove = (close?: Close) => set(windows.filter(each => each !== close))

/**
 * Closes dialogs, menus and sheets as the back button would, the upper ones first: for whatever opens another screen
 * unasked. One that has no way out stays.
 */
export function closeWindows(): void {
  for (const close of [...windows].reverse()) close()
}

/** Says how a window is left while it is shown. */
export function useWindow(close: Close, isShown = true): void {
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

/** By then a window has gone also from an iPhone's own sight. */
const pause = 600

/**
 * For windows that open by themselves, such as introductions: true from when no other one is open. An iPhone refuses a
 * second one, also while the first is still closing, and never shows it.
 */
export function useWindowTurn(isWanted: boolean): boolean {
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
