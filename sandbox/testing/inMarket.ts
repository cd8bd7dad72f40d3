import type { BuildProfile } from '@platform/build/BuildProfile'

/** Loads modules as in a build for this market. Modules read the market only once, so each call loads new copies. */
export function inMarket<T>(market: BuildProfile, load: () => T): T {
  let loaded = {} as T
  jest.isolateModules(() => {
    require('@platform/build/BuildProfile').BuildProfile.current = market
    loaded = load()
  })
  return loaded
}
