/** Phones send at most five requests to a host at once, and the timeout also runs for those that wait. */
const AT_ONCE = 4

/** Runs `act` for all items, a few at a time. The results are in the order of the items. */
export async function mapInBatches<Item, Result>(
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
