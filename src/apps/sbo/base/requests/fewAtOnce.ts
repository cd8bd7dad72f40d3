/** Phones send no more than five requests at a time to one service; the limit of time runs for those that wait, too. */
const AT_ONCE = 4

/** Does the same to all items, a few at a time. What it gives has their order. */
export async function fewAtOnce<Item, Result>(
  items: readonly Item[],
  act: (item: Item, index: number) => Promise<Result>
): Promise<Result[]> {
  const results: Result[] = []
  const waiting = [...items.entries()]
  const work = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) results[next[0]] = await act(next[1], next[0])
  }
  await Promise.all(Array.from({ length: AT_ONCE }, work))
  return results
}
