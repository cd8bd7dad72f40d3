import { BuildProfile } from '@platform/build/BuildProfile'
import { atom } from 'jotai'
import { buildProfileAtom } from '../../flow/accountAtoms'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { postalCodeAtom } from './postalCodeAtoms'
import { primaryAddressAtom, projectDetailsAtom } from './projectDetailsAtoms'

type Country = 'sg' | 'my' | 'th'
const countries: Readonly<Record<BuildProfile, Country>> = { sg: 'sg', my: 'my', th: 'th', sembrio: 'my' }

export const mapStatesAtom = atom(get => {
  const buildProfile = get(buildProfileAtom)
  const defaultCountry = countries[buildProfile] ?? countries[BuildProfile.Singapore]
  return { buildProfile, defaultCountry, isSG: defaultCountry === 'sg', isTh: defaultCountry === 'th' }
})

type Coordinate = number | string | null | undefined
interface Source {
  latitude?: Coordinate
  longitude?: Coordinate
}

const pointOf = (source: Source | null | undefined) =>
  source?.latitude && source.longitude
    ? { latitude: Number(source.latitude), longitude: Number(source.longitude) }
    : { latitude: undefined, longitude: undefined }

/** The listing's coordinates, if known. */
export const mapContainerUIAtom = atom(get => {
  const primary = get(primaryAddressAtom)
  const code = get(postalCodeAtom).value
  if (!code?.trim()) return pointOf(primary)
  const draftPoint = pointOf({
    latitude: get(draftFieldFamily('latitude')),
    longitude: get(draftFieldFamily('longitude'))
  })
  if (draftPoint.latitude !== undefined) return draftPoint
  const address = get(projectDetailsAtom)?.addresses?.find(({ postal_code }) => String(postal_code) === code)
  return pointOf(address ?? primary)
})
