/**
 * Maximum number of concurrent requests. Phones send at most five requests to a host at once, and queued requests could
 * time out.
 */
const MAX_CONCURRENT = 4

/** Runs `act` for all items, a few at a time. The results are in the order of the items. */
export async function mapInBatches<Item, Result>(
  items: readonly Item[],
  act: (item: Item, index: number) => Promise<Result>
): Promise<Result[]> {
  const results: Result[] = []
  const pending = [...items.entries()]
  const work = async () => {
    for (let next = pending.shift(); next; next = pending.shift()) results[next[0]] = await act(next[1], next[0])
  }
  await Promise.all(Array.from({ length: MAX_CONCURRENT }, work))
  return results
}
