import { Screen } from '../Screen'

const locations: Record<string, string> = {
  [Screen.ListingType]: 'listing-type',
  [Screen.Location]: 'location',
  [Screen.Details]: 'unit-details',
  [Screen.Price]: 'price',
  [Screen.Description]: 'description',
  [Screen.Gallery]: 'gallery',
  [Screen.PlatformPosting]: 'platform-posting',
  [Screen.Preview]: 'preview'
}

/** Returns a screen's name in analytics events. */
export const getPageLocation = (screen: string): string => locations[screen] ?? screen.toLowerCase()
