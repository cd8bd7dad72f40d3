import { draftFieldFamily } from '../../flow/draftAtoms'
import { createStepTracking } from '../../flow/stepTracking'

export const descriptionEventTrackingAtom = createStepTracking('add_description', get => ({
  ai_description_attempts: get(draftFieldFamily('attemptsMade')) ?? 0
}))
