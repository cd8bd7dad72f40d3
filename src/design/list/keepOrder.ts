const SCROLL_END_DELAY = 150

const timers = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>()

/** Sorts the rows once the list has stopped scrolling. */
export function keepOrder(list: HTMLElement) {
  clearTimeout(timers.get(list))
  timers.set(
    list,
    setTimeout(() => list.isConnected && sortRows(list), SCROLL_END_DELAY)
  )
}

export function sortRows(list: HTMLElement) {
  // Use `moveBefore` where supported, because `insertBefore` stops videos and resets scroll positions in the row.
  const move = (list as { moveBefore?: HTMLElement['insertBefore'] }).moveBefore ?? list.insertBefore
  const rows = ([...list.children] as HTMLElement[]).sort((one, other) => indexOf(one) - indexOf(other))
  // Move the other rows around the focused one, which would otherwise lose the focus.
  const anchorIndex = Math.max(
    0,
    rows.findIndex(row => row.contains(document.activeElement))
  )
  for (let at = anchorIndex - 1; at >= 0; at -= 1) {
    const next = rows[at + 1]!
    if (rows[at]!.nextElementSibling !== next) move.call(list, rows[at]!, next)
  }
  for (let at = anchorIndex + 1; at < rows.length; at += 1) {
    const previous = rows[at - 1]!
    if (rows[at]!.previousElementSibling !== previous) move.call(list, rows[at]!, previous.nextElementSibling)
  }
}

const indexOf = (row: HTMLElement) => Number(row.dataset.index)
