import { FieldName } from '@core/database/FieldName'
import { createValidateUseCase } from '../createValidateUseCase'

class EmptyReferenceNote extends Error {}
export const ValidateReferenceNoteUseCase = createValidateUseCase(
  FieldName.ReferenceNote,
  draft => !draft.referenceNote && new EmptyReferenceNote()
)
