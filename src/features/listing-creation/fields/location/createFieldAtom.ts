import type { FieldName } from '@core/database/FieldName'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { atom } from 'jotai'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../flow/visibilityAtoms'

/** Creates an atom with a field's value in the draft, and whether the field is visible. */
export const createFieldAtom = <F extends keyof ListingCreationEntity>(field: F, name: FieldName) =>
  atom(get => ({ value: get(draftFieldFamily(field)), isFieldVisible: get(fieldVisibiltyFamily(name)) }))
