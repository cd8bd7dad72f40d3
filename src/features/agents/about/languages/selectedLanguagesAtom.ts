import { atom } from 'jotai'
import { agentProfileAtom } from '../../state/profileAtoms'

export interface SelectedLanguage {
  id: number
  name: string
  code: string
}

/** Those of the profile. */
export const savedLanguagesAtom = atom((get): readonly SelectedLanguage[] =>
  (get(agentProfileAtom)?.agentLanguages ?? []).map(({ languageId, language }) => ({
    id: languageId,
    name: language,
    code: language
  }))
)

const choiceAtom = atom<readonly SelectedLanguage[] | null>(null)

/** What the agent has chosen since the profile was opened, else those of the profile. Null drops the choice. */
export const selectedLanguagesAtom = atom(
  get => get(choiceAtom) ?? get(savedLanguagesAtom),
  (_get, set, languages: readonly SelectedLanguage[] | null) => set(choiceAtom, languages)
)

export const selectedLanguageIdsAtom = atom(get => get(selectedLanguagesAtom).map(({ id }) => String(id)))
