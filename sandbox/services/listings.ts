import type { ListingRules } from '@service/listings/ListingsApi'
import { areaUnits, listingTypes } from '../data/tables/references'
import type { Country, PropertyGroup } from '../data/types'
import { countryTables } from '../data/World'
import { faultOfPrice, listingRecord } from '../listings/listingRecord'
import { ownListing } from '../listings/posting'
import { changePrice } from '../listings/priceHistory'
import { listingNotFound, service } from '../service'

export const listings = service()

listings.on('GET', ['/v5/listings/rules', '/v1/listings/rules'], c =>
  c.json(rulesFor(c.var.agent.country) satisfies ListingRules)
)

listings.get('/v1/listings/:id', c => {
  const listing = ownListing(c.var.world, c.var.agent, c.req.param('id'))
  if (!listing) return listingNotFound(c)
  return c.json(listingRecord(c.var.world, listing))
})

listings.put('/v1/listings/:id', async c => {
  const { world, agent, clock } = c.var
  const listing = ownListing(world, agent, c.req.param('id'))
  if (!listing) return listingNotFound(c)
  const { price } = await c.req.json()
  const fault = faultOfPrice(world, listing, price?.value)
  if (fault) return c.json({ errors: { price: [fault] } }, 422)
  changePrice(world, clock.date(), listing, price.value)
  return c.json(listingRecord(world, listing))
})

const headline: ListingRules['additionalRules']['headline'] = [
  { ruleName: 'firstLetterInSentenceCapitalized', steps: [{ type: 'match', condition: '^[^a-z]' }] },
  { ruleName: 'noContactDetails', steps: [{ type: 'avoid', condition: '\\d(?:[\\s-]?\\d){6,}' }] },
  { ruleName: 'noRepeatedMarks', steps: [{ type: 'avoid', condition: '[!?*#]{2,}' }] }
]

const thaiHeadline: ListingRules['additionalRules']['headline'] = [
  { ruleName: 'containsThai', steps: [{ type: 'match', condition: '[\\u0E00-\\u0E7F]' }] },
  ...headline.slice(1)
]

function rulesFor(country: Country): ListingRules {
  const types = Object.entries(countryTables[country].propertyTypes)
  const rules = types.flatMap(([property, { group }]) =>
    listingTypes[country].map(([listing]) => [`${property}__${listing}`, { fields: fieldsOf(country, group) }])
  )
  return {
    rules: Object.fromEntries(rules),
    additionalRules: { headline, ...(country === 'th' && { headline_th: thaiHeadline }) }
  }
}

function fieldsOf(country: Country, group: PropertyGroup) {
  const isHome = group !== 'C'
  const number = (required: boolean, min: number, max: number) => ({ type: 'number', required, range: { min, max } })
  return {
    headline: { type: 'string', required: true, length: { min: 1, max: 70 } },
    description: { type: 'string', required: true, length: { min: 20, max: 2000 } },
    price: number(true, 1, 999_999_999),
    floorArea: {
      ...number(true, country === 'th' ? 10 : 100, 999_999),
      unit: areaUnits[country].floorareaUnits[0]![0]
    },
    bedrooms: number(isHome, -1, 10),
    bathrooms: number(isHome, 0, 10),
    furnishing: { type: 'string', required: isHome, values: ['UNFUR', 'PART', 'FULL'] }
  }
}
