import { atom } from 'jotai'
import { selectionAtom } from '../../parts/selection/selectionAtom'
import { agentProfileAtom } from '../../state/profileAtoms'

export interface SelectedLanguage {
  id: number
  name: string
  code: string
}

/** The languages in the profile. */
export const savedLanguagesAtom = atom((get): readonly SelectedLanguage[] =>
  (get(agentProfileAtom)?.agentLanguages ?? []).map(({ languageId, language }) => ({
    id: languageId,
    name: language,
    code: language
  }))
)

/** The languages in the profile, with the agent's unsaved changes. */
export const selectedLanguagesAtom = selectionAtom(savedLanguagesAtom, ({ id }) => id)

export const selectedLanguageIdsAtom = atom(get => get(selectedLanguagesAtom).map(({ id }) => String(id)))
