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
  const chosen = useAtomValue(selectedLanguageIdsAtom)
  const [selected, choose] = useAtom(selectedLanguagesAtom)
  const load = useSetAtom(fetchLanguagesActionAtom)
  const [ticked = chosen, setTicked] = useState<readonly string[]>()

  const add = () => {
    // Put new languages after the others.
    const inOrder = [...new Set([...chosen, ...ticked])].filter(id => ticked.includes(id))
    // The agent may speak a language that is no longer offered.
    const known = [...languages, ...selected]
    choose(inOrder.flatMap(each => known.find(({ id }) => String(id) === each) ?? []))
    navigation.goBack()
  }
  return (
    <EditScreenWrapper
      header={{ title: t('languages_you_speak') }}
      isContentScrollable={false}
      footer={[
        { title: t('back'), type: 'secondary', testID: 'back-button', onPress: () => navigation.goBack() },
        // Without the list, this would drop every language.
        { title: t('add'), testID: 'add-button', disabled: languages.length === 0, onPress: add }
      ]}
      style={{ padding: 0 }}
    >
      <ResultLoader atom={languagesResultAtom} onRetry={load}>
        <SearchableLanguageList languages={languages} selectedLanguages={ticked} onLanguagesChange={setTicked} />
      </ResultLoader>
    </EditScreenWrapper>
  )
}
