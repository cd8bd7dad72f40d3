import type { BuildProfile } from '@platform/BuildProfile'

/** Loads modules as in a build for this market. They read the market when they load, so each call gets new ones. */
export function inMarket<T>(market: BuildProfile, load: () => T): T {
  let loaded = {} as T
  jest.isolateModules(() => {
    require('@platform/BuildProfile').BuildProfile.current = market
    loaded = load()
  })
  return loaded
}
