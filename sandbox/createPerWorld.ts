import type { World } from './data/World'

/**
 * Defines data that only one service uses. It is created on first use, and kept as long as the sandbox runs.
 *
 *   const watchlists = createPerWorld(() => new Table<Watchlist>())
 *   watchlists(c.var.world).add({ ... })
 */
export function createPerWorld<T>(create: (world: World) => T): (world: World) => T {
  const made = new WeakMap<World, T>()
  return world => {
    let value = made.get(world)
    if (value === undefined) {
      value = create(world)
      made.set(world, value)
    }
    return value
  }
}
