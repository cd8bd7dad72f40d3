import { lateScreen } from '../../../kit/lateScreen'

export const Listing = lateScreen('listing_overview', async () => (await import('./Listing')).Listing)
