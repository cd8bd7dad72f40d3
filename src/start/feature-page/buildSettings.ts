import { buildMarket as ownMarket } from '@platform/build/buildSettings'

export { buildOverrides, buildVersion } from '@platform/build/buildSettings'

/**
 * One build of the page serves all markets, so the market is a parameter of the page's URL. `metro.config.js` replaces
 * the platform's settings with this file.
 */
export const buildMarket = new URLSearchParams(window.location.search).get('market') ?? ownMarket
