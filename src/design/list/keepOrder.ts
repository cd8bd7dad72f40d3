const REST = 150

const timers = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>()

/** Puts the rows in order once the list has come to rest. */
export function keepOrder(list: HTMLElement) {
  clearTimeout(timers.get(list))
  timers.set(
    list,
    setTimeout(() => list.isConnected && sortRows(list), REST)
  )
}

export function sortRows(list: HTMLElement) {
  // Where the browser can, a row is moved without losing what plays or is scrolled in it.
  const move = (list as { moveBefore?: HTMLElement['insertBefore'] }).moveBefore ?? list.insertBefore
  const rows = ([...list.children] as HTMLElement[]).sort((one, other) => indexOf(one) - indexOf(other))
  // The row that has the focus would lose it on the way, so the others are moved around it.
  const still = Math.max(
    0,
    rows.findIndex(row => row.contains(document.activeElement))
  )
  for (let at = still - 1; at >= 0; at -= 1) {
    const next = rows[at + 1]!
    if (rows[at]!.nextElementSibling !== next) move.call(list, rows[at]!, next)
  }
  for (let at = still + 1; at < rows.length; at += 1) {
    const previous = rows[at - 1]!
    if (rows[at]!.previousElementSibling !== previous) move.call(list, rows[at]!, previous.nextElementSibling)
  }
}

const indexOf = (row: HTMLElement) => Number(row.dataset.index)
