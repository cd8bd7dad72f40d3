import type { Country, Listing } from '../data/types'
import type { World } from '../data/World'

const currencies: Record<Country, string> = { sg: 'S$ ', my: 'RM ', th: '฿' }

export const formatMoney = (amount: number, country: Country): string =>
  `${currencies[country]}${Math.round(amount).toLocaleString('en')}`

/** As buyers read it: "S$ 1,280,000", or "S$ 4,200 /mo" for rent. */
export const formatPrice = ({ price, country, type }: Listing): string =>
  `${formatMoney(price, country)}${type === 'RENT' ? ' /mo' : ''}`

/** Street, city and postal code of the building. */
export function formatAddress(world: World, { projectId, placeId }: Listing): string {
  const project = world.projects.get(projectId)
  const place = world.placesAbove(placeId)[0]
  const street = project && `${project.streetNumber} ${project.street}`.trim()
  const parts = [street, place?.name.en, project?.postalCode]
  return parts.filter(Boolean).join(', ')
}
