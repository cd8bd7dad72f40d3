import { thaiStreets } from '../data/tables/thaiStreets'
import type { Country, Listing } from '../data/types'
import type { World } from '../data/World'

const currencies: Record<Country, string> = { sg: 'S$ ', my: 'RM ', th: '฿' }

export const formatMoney = (amount: number, country: Country): string =>
  `${currencies[country]}${Math.round(amount).toLocaleString('en')}`

/** Returns the price as buyers see it: "S$ 1,280,000", or "S$ 4,200 /mo" for rent. Empty for drafts without a price. */
export const formatPrice = ({ price, country, type }: Listing, isThai = false): string =>
  price ? `${formatMoney(price, country)}${type === 'RENT' ? (isThai ? ' /เดือน' : ' /mo') : ''}` : ''

/** Returns the building's street, city and postal code. */
export function formatAddress(world: World, { projectId, placeId }: Listing, isThai = false): string {
  const project = world.projects.get(projectId)
  const place = world.placesAbove(placeId)[0]
  const street = (isThai && thaiStreets[project?.street ?? '']) || project?.street
  const parts = [
    project && `${project.streetNumber} ${street}`.trim(),
    (isThai && place?.name.th) || place?.name.en,
    project?.postalCode
  ]
  return parts.filter(Boolean).join(', ')
}
