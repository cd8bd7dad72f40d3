import { buildMarket as ownMarket } from '@platform/buildSettings'

export { buildOverrides, buildVersion } from '@platform/buildSettings'

/** One build of the page serves all markets: its address names one. `metro.config.js` puts this file in place. */
export const buildMarket = new URLSearchParams(window.location.search).get('market') ?? ownMarket
