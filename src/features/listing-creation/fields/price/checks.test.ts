import type { BuildProfile } from '@platform/build/BuildProfile'
import { errorOf, type Fields } from '../testing/errorOf'
import { ValidatePricePerAreaUseCase, ValidatePriceUseCase } from './validateUseCases'

const home = { projectCategoryTypeCode: 'R', listingTypeCode: 'SALE', propertySubType: 'CONDO' }
const rent = { ...home, listingTypeCode: 'RENT' }
const room = { ...rent, unitDetailsRentalType: 'ROOM' }

test.each<[BuildProfile, Fields, string | undefined]>([
  ['sg', { ...home, priceValue: 200_000 }, undefined],
  ['sg', { ...home, priceValue: 199_999 }, 'InvalidPrice: 200,000'],
  ['sg', { ...home, priceValue: 0 }, 'EmptyPrice'],
  ['th', { ...home, listingTypeCode: 'OPT', priceValue: 99_999 }, 'InvalidPrice: 100,000'],
  ['th', { ...room, priceValue: 499 }, 'InvalidPrice: 500'],
  ['my', { ...room, priceValue: 100 }, undefined],
  ['sembrio', { ...rent, priceValue: 199 }, 'InvalidPrice: 200']
])('a price in %s, %j: %s', async (market, fields, expected) => {
  expect(await errorOf(ValidatePriceUseCase, market, fields)).toBe(expected)
})

test.each<[BuildProfile, Fields, number, number, string | undefined]>([
  ['my', home, 95, 1000, undefined],
  ['my', rent, 94, 1000, 'InvalidPricePerArea: 0.10'],
  ['sg', rent, 1495, 1000, undefined],
  ['sg', rent, 1494, 1000, 'InvalidPricePerArea: 1.50'],
  ['th', home, 2995, 10, 'InvalidPricePerArea: 300'],
  ['sg', home, 100, 0, undefined]
])('a price per unit of area in %s, %j, %s over %s: %s', async (market, fields, price, size, expected) => {
  const priced = { ...fields, priceValue: price, unitDetailsFloorSizeValue: size }
  expect(await errorOf(ValidatePricePerAreaUseCase, market, priced)).toBe(expected)
})
