import { ResultLoader } from '@core/result-screens/ResultLoader'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useState } from 'react'
import { fetchLanguagesActionAtom, languagesAtom, languagesResultAtom } from '../../about/languages/languagesAtom'
import { selectedLanguageIdsAtom, selectedLanguagesAtom } from '../../about/languages/selectedLanguagesAtom'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { SearchableLanguageList } from './SearchableLanguageList'

/** Screen for selecting the agent's languages. They are saved with the other details about the agent. */
export function EditLanguages() {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const languages = useAtomValue(languagesAtom)
  const selectedIds = useAtomValue(selectedLanguageIdsAtom)
  const [selected, setSelected] = useAtom(selectedLanguagesAtom)
  const load = useSetAtom(fetchLanguagesActionAtom)
  const [tickedIds = selectedIds, setTickedIds] = useState<readonly string[]>()

  const add = () => {
    // Put newly selected languages after those that were already selected.
    const orderedIds = [...new Set([...selectedIds, ...tickedIds])].filter(id => tickedIds.includes(id))
    // The agent may speak a language that is no longer offered.
    const known = [...languages, ...selected]
    setSelected(orderedIds.flatMap(each => known.find(({ id }) => String(id) === each) ?? []))
    navigation.goBack()
  }
  return (
    <EditScreenWrapper
      header={{ title: t('languages_you_speak') }}
      isContentScrollable={false}
      footer={[
        { title: t('back'), type: 'secondary', testID: 'back-button', onPress: () => navigation.goBack() },
        // There is nothing to add until the list has loaded.
        { title: t('add'), testID: 'add-button', disabled: languages.length === 0, onPress: add }
      ]}
      style={{ padding: 0 }}
    >
      <ResultLoader atom={languagesResultAtom} onRetry={load}>
        <SearchableLanguageList languages={languages} selectedLanguages={tickedIds} onLanguagesChange={setTickedIds} />
      </ResultLoader>
    </EditScreenWrapper>
  )
}
