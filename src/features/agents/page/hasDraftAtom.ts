import { atom } from 'jotai'
import { buildAboutDetailsPayload } from '../about/editing/buildAboutDetailsPayload'
import { descriptionAtom, languagesAtom, originalDataAtom, socialLinksAtom } from '../about/editing/draftAtoms'
import { isJobTitleChangedAtom } from '../editing/job-title/jobTitleAtoms'
import { areSpecialisationsChangedAtom } from '../editing/specialisations/specialisationsAtoms'
import { hasEventDraftAtom } from '../events/form/eventFormAtoms'
import { isPitchChangedAtom } from '../pitch/sellerPitchAtoms'

/** Whether the profile has unsaved changes. They are kept when a form closes, but lost when the profile closes. */
export const hasDraftAtom = atom(get => {
  const original = get(originalDataAtom)
  const { hasChanges } = buildAboutDetailsPayload({
    current: {
      description: get(descriptionAtom),
      languages: get(languagesAtom),
      socialLinks: get(socialLinksAtom)
    },
    original,
    profileLanguageIds: original.languages.map(({ id }) => id)
  })
  return [
    hasChanges,
    get(isJobTitleChangedAtom),
    get(areSpecialisationsChangedAtom),
    get(isPitchChangedAtom),
    get(hasEventDraftAtom)
  ].includes(true)
})
