import { atom } from 'jotai'
import { projectData, projectLocation } from '../../draft/projectData'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { isProjectVerifiedAtom } from './isProjectVerifiedAtom'
import { primaryAddressAtom, projectDetailsAtom } from './projectDetailsAtoms'

const projectLocationAtom = atom(get => {
  const details = get(projectDetailsAtom)
  const address = get(primaryAddressAtom)
  return details && { ...projectData(details, address), ...projectLocation(details, address) }
})

/** Returns whether the listing's project has a value for the field, which the agent then can't change. */
const lockedByProject = (field: 'state' | 'city' | 'district' | 'hdbEstate') =>
  atom(get => {
    if (!get(isProjectVerifiedAtom)) return false
    const place = get(projectLocationAtom)
    return Boolean(place ? place[field] : get(draftFieldFamily(field)))
  })

export const isStateLockedAtom = lockedByProject('state')
export const isCityLockedAtom = lockedByProject('city')
export const isDistrictLockedAtom = lockedByProject('district')
export const isHdbEstateLockedAtom = lockedByProject('hdbEstate')
