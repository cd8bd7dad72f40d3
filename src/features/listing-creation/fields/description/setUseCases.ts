import { BuildProfile } from '@platform/build/BuildProfile'
import { brandOf } from '@service/defaults'
import { createPassThroughUseCase, createSetUseCase } from '../createSetUseCase'

/** In Thailand, the primary texts are in Thai and the secondary ones in English. */
const localeOf = (isPrimary: boolean, profile: BuildProfile) =>
  profile === BuildProfile.Thailand && isPrimary ? 'th' : 'en'

export const SetHeadlineUseCase = createSetUseCase(
  (listings, { id, headline, isPrimary = true }: { id: string; headline: string; isPrimary?: boolean }, profile) => {
    const text = [headline, localeOf(isPrimary, profile), brandOf(profile)] as const
    return isPrimary
      ? listings.updatePrimaryHeadlineText(id, ...text)
      : listings.updateSecondaryHeadlineText(id, ...text)
  }
)

export const SetDescriptionUseCase = createSetUseCase(
  (
    listings,
    { id, description, isPrimary = true }: { id: string; description: string; isPrimary?: boolean },
    profile
  ) => {
    const text = [description, localeOf(isPrimary, profile), brandOf(profile)] as const
    return isPrimary
      ? listings.updatePrimaryDescriptionText(id, ...text)
      : listings.updateSecondaryDescriptionText(id, ...text)
  }
)

export const SetReferenceNoteUseCase = createPassThroughUseCase('note', 'updateReferenceNote')
