import type { GeocodingResponse } from '@service/postal-code-validation/PostalCodeValidationApi'
import { createPublicService } from '../service'

export const geocoding = createPublicService()

geocoding.get('/geocode', c => {
  // The query contains a string such as "country:SG|postal_code:238858".
  const parts = (c.req.query('components') ?? '').split('|').map(part => part.split(':'))
  const { country = '', postal_code: code } = Object.fromEntries(parts)
  const project = c.var.world.projects.find(
    ({ country: own, postalCode, isUnverified }) =>
      own === country.toLowerCase() && postalCode === code && !isUnverified
  )
  const results = project ? [{ geometry: { location: { lat: project.latitude, lng: project.longitude } } }] : []
  return c.json({ status: project ? 'OK' : 'ZERO_RESULTS', results } satisfies GeocodingResponse)
})
