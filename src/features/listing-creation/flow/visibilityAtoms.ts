import type { FieldName } from '@core/database/FieldName'
import type { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { type Atom, atom } from 'jotai'
import { selectAtom } from 'jotai/utils'
import { checkIsFieldEditable } from '../draft/checkIsFieldEditable'
import { type FieldsVisibility, fieldsVisibility, flagOf } from '../draft/fieldsVisibility'
import { currentUserAtom } from './accountAtoms'
import { createAtomFamily } from './createAtomFamily'
import { listingAtom, listingCreationConfigAtom } from './draftAtoms'

const isSame = (one: FieldsVisibility, other: FieldsVisibility) =>
  Object.entries(one).every(([flag, isVisible]) => other[flag as keyof FieldsVisibility] === isVisible)

/** Visibility of all fields of the draft. In components, use `fieldVisibiltyFamily` for a single field instead. */
export const fieldsVisibilityAtom = selectAtom(
  atom(get => fieldsVisibility(get(listingAtom), get(listingCreationConfigAtom))),
  flags => flags,
  isSame
)

export const fieldVisibiltyFamily = createAtomFamily(field =>
  atom(get => get(fieldsVisibilityAtom)[flagOf(field as FieldName)])
) as (field: FieldName) => Atom<boolean>

export const checkUserCanEditListing = (user?: { canEditListing: boolean | null } | null): boolean =>
  user?.canEditListing === true

const editabilityFamily = createAtomFamily(names => {
  const [fieldName, fieldKey] = names.split(' ') as [FieldName, ListingEditPermissionsKey?]
  return atom(get => {
    if (!checkUserCanEditListing(get(currentUserAtom))) return false
    const currentListing = get(listingAtom)
    if (!currentListing) return true
    return checkIsFieldEditable({
      fieldsConfig: get(listingCreationConfigAtom),
      fieldName,
      fieldKey,
      currentListing,
      listingEditPermissions: currentListing.listingEditPermissions,
      allFieldsVisibility: get(fieldsVisibilityAtom)
    })
  })
})

/** Whether the agent may change a field now. `key` is the name of the field's permission, if it has one. */
export const fieldEditabilityFamily = (field: FieldName, key?: ListingEditPermissionsKey): Atom<boolean> =>
  editabilityFamily(key ? `${field} ${key}` : field)
