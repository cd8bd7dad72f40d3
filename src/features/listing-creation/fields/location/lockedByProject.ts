import { atom } from 'jotai'
import { projectData, projectPlace } from '../../draft/projectData'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { isProjectVerifiedAtom } from './isProjectVerifiedAtom'
import { primaryAddressAtom, projectDetailsAtom } from './projectDetailsAtoms'

const projectPlaceAtom = atom(get => {
  const details = get(projectDetailsAtom)
  const address = get(primaryAddressAtom)
  return details && { ...projectData(details, address), ...projectPlace(details, address) }
})

/** The agent can't change what a known project says about its location, but can fill in what it leaves out. */
const lockedByProject = (field: 'state' | 'city' | 'district' | 'hdbEstate') =>
  atom(get => {
    if (!get(isProjectVerifiedAtom)) return false
    const place = get(projectPlaceAtom)
    return Boolean(place ? place[field] : get(draftFieldFamily(field)))
  })

export const isStateLockedAtom = lockedByProject('state')
export const isCityLockedAtom = lockedByProject('city')
export const isDistrictLockedAtom = lockedByProject('district')
export const isHdbEstateLockedAtom = lockedByProject('hdbEstate')
