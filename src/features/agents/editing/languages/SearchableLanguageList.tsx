import type { Language } from '@service/marketplace-bff/AgentProfileApi'
import { Text, useVimble } from '@vimble/packages/agent-profile'
import { useState } from 'react'
import { View } from 'react-native'
import { CheckBoxListItemWrapper } from '../../parts/selection/CheckBoxListItemWrapper'
import { SearchableMultiSelect } from '../../parts/selection/SearchableMultiSelect'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

interface SearchableLanguageListProps {
  languages: readonly Language[]
  selectedLanguages?: readonly string[]
  onLanguagesChange: (ids: string[]) => void
}

const noSelection: readonly string[] = []

export function SearchableLanguageList({
  languages,
  selectedLanguages = noSelection,
  onLanguagesChange
}: SearchableLanguageListProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const [search, setSearch] = useState('')
  const searchWords = search.trim() === '' ? '' : search.toLowerCase()
  const items = languages
    .filter(({ name }) => name.toLowerCase().includes(searchWords))
    .map(language => ({ ...language, id: String(language.id), value: String(language.id) }))
  return (
    <SearchableMultiSelect>
      <View style={{ paddingHorizontal: spacing('x4'), paddingTop: spacing('x4') }}>
        <SearchableMultiSelect.TextInput
          testID="language-search-input"
          placeholder={t('search_for_language')}
          value={search}
          onChangeText={setSearch}
          onClear={() => setSearch('')}
        />
      </View>
      <SearchableMultiSelect.Helper.Counter counter={selectedLanguages.length} />
      <SearchableMultiSelect.List>
        {items.length === 0 && <Text>{t('no_language_found', { searchText: search })}</Text>}
        <CheckBoxListItemWrapper
          items={items}
          checkboxConfig={{ defaultValues: selectedLanguages, onChange: onLanguagesChange }}
        />
      </SearchableMultiSelect.List>
    </SearchableMultiSelect>
  )
}
