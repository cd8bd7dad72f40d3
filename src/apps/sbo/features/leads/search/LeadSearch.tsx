import { replaceQuotes } from '@core/texts/replaceQuotes'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { useEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { AnalyticsTracks } from '../../../base/analytics/AnalyticsTracks'
import { DeepLinkHandler } from '../../../base/links/DeepLinkHandler'
import { translate } from '../../../base/texts/translate'
import { RootView } from '../../../kit/RootView'
import { getLeadTitle } from '../../../stores/leads/getLeadTitle'
import { SearchResultTabKey } from '../../../stores/leads/searchPreferences'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { canSearch } from './canSearch'
import { SearchBar } from './SearchBar'
import type { LeadSelection } from './SuggestionsList'
import { Tabs } from './Tabs'

/** Returns the name of the selected enquirer or listing, or an empty string. */
const titleOf = ({ selectedEnquirer, selectedListing }: LeadSelection): string =>
  selectedEnquirer?.email ||
  getLeadTitle(selectedEnquirer) ||
  selectedListing?.formattedTitle ||
  String(selectedListing?.id ?? '')

interface LeadSearchProps {
  onBackPress: () => void
}

/** Searches for a listing or an enquirer, so that the inbox only shows the leads for this selection. */
export function LeadSearch({ onBackPress }: LeadSearchProps) {
  const {
    searchText,
    handelSearchText,
    searchPreferences,
    handelSearchPreferences,
    debouncedQuery,
    clearSearchData,
    filterParams
  } = useLeadManagement()
  const [text, setText] = useState(searchText)
  const input = useRef<TextInput>(null)

  useEffect(() => {
    if (canSearch(searchText)) debouncedQuery({ freeText: searchText })
  }, [searchText, debouncedQuery])

  const change = (typed: string) => {
    const next = replaceQuotes(typed)
    setText(next)
    handelSearchText(next)
    if (next) return
    clearSearchData()
    handelSearchPreferences(now => ({ ...now, selectedEnquirer: null, selectedListing: null }))
  }
  const clear = () => {
    AnalyticsTracks.removeKeywordTrack({ searchPreferences })
    change('')
    input.current?.focus()
  }
  const leave = (selection: LeadSelection = searchPreferences) => {
    handelSearchText(titleOf(selection))
    clearSearchData()
    onBackPress()
  }
  const select = (selection: LeadSelection) => {
    const { selectedEnquirer, selectedListing } = selection
    AnalyticsTracks.autoSuggestTrack(
      searchPreferences,
      filterParams,
      selectedEnquirer ?? selectedListing ?? {},
      selectedEnquirer !== null
    )
    handelSearchPreferences(now => ({ ...now, ...selection }))
    leave(selection)
  }
  const placeholder = translate(
    searchPreferences.tabKey === SearchResultTabKey.Listing
      ? 'lead_management_search_plecholder_listing'
      : 'lead_management_search_plecholder_enquirer'
  )
  return (
    <ModalWindow
      animationType="fade"
      aria-label={translate('leads_search_bar_placeholder')}
      onRequestClose={() => leave()}
      onShow={() => input.current?.focus()}
    >
      <DeepLinkHandler onReceived={() => leave()} />
      <RootView enforcedTopInset enforcedBottomInset>
        <SearchBar
          ref={input}
          value={text}
          placeholder={placeholder}
          returnKeyType="done"
          onChangeText={change}
          onCrossPress={clear}
          onPressBack={() => leave()}
        />
        <Tabs onSelect={select} />
      </RootView>
    </ModalWindow>
  )
}
