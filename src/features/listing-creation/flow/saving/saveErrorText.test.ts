import { HTTPError } from '@core/network/errors'
import { saveErrorText } from './saveErrorText'

test.each([
  ['lease.code', 'listing_type'],
  ['lease.yearRemaining', 'location'],
  ['location.address.postalCode', 'location'],
  ['location.address.unit', 'unit_details'],
  ['project.metaByType.unverified.name', 'location'],
  ['project.metaByType.unverified.floors', 'unit_details'],
  ['unitDetails.rentalType', 'listing_type'],
  ['unitDetails.isAvailableNow', 'listing_type'],
  ['unitDetails.titleType.code', 'location'],
  ['unitDetails.isBumiLot', 'location'],
  ['unitDetails.dimensions.floorArea.size.0.value', 'unit_details']
])('a rejected %s is reported with the step that contains its field: %s', (member, step) => {
  const request = { method: 'PATCH', url: '/v1/listings/7', headers: new Headers(), timeout: false } as const
  const data = { error: { details: { [member]: 'Not valid' } } }
  const error = new HTTPError(request, new Response('', { status: 400 }), data)
  expect(saveErrorText(error, (key, values) => (values ? `${key}: ${values.step}` : key))).toBe(
    `save_refused_step: ${step}`
  )
})
