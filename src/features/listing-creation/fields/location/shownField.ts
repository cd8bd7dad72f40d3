import type { FieldName } from '@core/database/FieldName'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { atom } from 'jotai'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../flow/visibilityAtoms'

/** A field of the draft, and whether the draft shows it. */
export const shownField = <F extends keyof ListingCreationEntity>(field: F, name: FieldName) =>
  atom(get => ({ value: get(draftFieldFamily(field)), isFieldVisible: get(fieldVisibiltyFamily(name)) }))
