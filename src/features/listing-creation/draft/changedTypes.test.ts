import { getFieldsConfig } from '@core/database/getFieldsConfig'
import { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { merge } from '@sandbox/listings/merge'
import type { Listing } from '@service/wrapper-listings/Listing'
import { fieldsVisibility, flagOf } from './fieldsVisibility'
import { constructCreateListingPayload } from './payload/constructCreateListingPayload'
import { constructUpdateListingPayload } from './payload/constructUpdateListingPayload'
import { readListing } from './readListing'

type Fields = Partial<ListingCreationEntity>

const home = { projectCategoryTypeCode: 'R' }
const business = { projectCategoryTypeCode: 'C', propertyType: 'C' }
const properties: Record<string, Fields> = {
  flat: { ...home, propertyType: 'N', propertySubType: 'CONDO' },
  'HDB flat': { ...home, propertyType: 'H', propertySubType: 'HDB' },
  house: { ...home, propertyType: 'L', propertySubType: 'SEMI' },
  plot: { ...home, propertyType: 'L', propertySubType: 'RLAND' },
  office: { ...business, propertySubType: 'OFF' },
  factory: { ...business, propertySubType: 'FAC' },
  'commercial land': { ...business, propertySubType: 'CLAND' }
}
const offers: Record<string, Fields> = {
  sale: { listingTypeCode: 'SALE' },
  rent: { listingTypeCode: 'RENT', unitDetailsRentalType: 'UNIT' },
  room: { listingTypeCode: 'RENT', unitDetailsRentalType: 'ROOM' }
}
const kinds = Object.entries(properties).flatMap(([property, fields]) =>
  Object.entries(offers)
    .filter(([offer]) => offer !== 'room' || fields.projectCategoryTypeCode === 'R')
    .map(([offer, terms]) => [`${property}, ${offer}`, { ...fields, ...terms }] as const)
)

/** Fields that change on their own, and a name that only Thailand asks for. */
const others = /^(id|media.*|listing.*|postedOnBrands|alternatePropertyName)$/
const answerOf: Record<string, unknown> = { TEXT: 'X', REAL: 5, INTEGER: true, '': '7' }
/** Answers to all questions of all property types. */
const everything = Object.fromEntries(
  [...ListingCreationEntity.columns]
    .filter(([field]) => !others.test(field))
    .map(([field, { type }]) => [field, answerOf[type]])
)

const draftOf = (kind: Fields) =>
  ({
    ...ListingCreationEntity.blank,
    ...everything,
    datesAvailable: '2027-01-15T00:00:00.000Z',
    township: 'other',
    projectIsVerified: false,
    projectType: 'unverified',
    auctionDateToggled: false,
    ...kind
  }) as ListingCreationEntity

const hasAnswer = (value: unknown) => value !== undefined && value !== null && value !== false && value !== ''

/** Returns the answers that remain after a change of type, although their questions are hidden. */
function leftovers(market: BuildProfile, from: Fields, to: Fields): string[] {
  const config = getFieldsConfig(market)
  const [before, after] = [draftOf(from), draftOf(to)]
  const [visibilityBefore, visibilityAfter] = [fieldsVisibility(before, config), fieldsVisibility(after, config)]
  const created = constructCreateListingPayload(before, visibilityBefore, market, 'sqft')
  const changes = constructUpdateListingPayload(after, visibilityAfter, market, 'sqft', {
    draft: before,
    visibility: visibilityBefore
  })
  const saved = readListing(merge(created, changes) as Listing, market)
  return Object.entries(saved)
    .filter(([field, value]) => visibilityAfter[flagOf(field as never)] === false && hasAnswer(value))
    .map(([field]) => field)
}

test.each(['sg', 'my', 'th', 'sembrio'] as const)('hidden questions keep no answers: %s', market => {
  const found = kinds.flatMap(([from, before]) =>
    kinds.flatMap(([to, after]) => {
      const fields = leftovers(market, before, after)
      return fields.length > 0 ? [`${from} > ${to}: ${fields}`] : []
    })
  )
  expect(found).toEqual([])
})
