import { lazyScreen } from '../../../kit/lazyScreen'

export const Listing = lazyScreen('listing_overview', async () => (await import('./Listing')).Listing)
