import { failureReason } from '@core/result-screens/failureReason'
import { ResultFailure } from '@core/result-screens/ResultFailure'
import { replaceQuotes } from '@core/texts/replaceQuotes'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import type { ProjectHint } from '@service/project/ProjectApi'
import { LongList } from '@vimble/list/LongList'
import { Divider, Spinner, Text, useVimble } from '@vimble/packages/listing-creation'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { SearchBox } from '@vimble/packages/listing-creation/SearchField'
import { VimbleCustomModal } from '@vimble/packages/listing-creation/VimbleCustomModal'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  locationSearchModalUIAtom,
  searchTextAtom,
  setLocationSuggestionsActionAtom,
  setProjectActionAtom
} from '../../../fields/location/searchAtoms'
import {
  cancelSelectionAtom,
  enterManuallyActionAtom,
  selectProjectActionAtom,
  selectProjectResultAtom
} from '../../../fields/location/selectProject'
import { currentLocaleAtom } from '../../../flow/accountAtoms'
import { useTexts } from '../../../texts/useTexts'
import { LocationSuggestionSection } from './LocationSuggestionSection'
import { ManualEntrySection } from './ManualEntrySection'
import { ProjectResultItem } from './ProjectResultItem'

export interface LocationSearchHandle {
  open: () => void
  close: () => void
}

interface LocationSearchModalProps {
  ref: Ref<LocationSearchHandle>
  /** Called when the agent has selected a building or closes the search. */
  onClose: () => void
}

/** Searches for the listing's building, and lets the agent enter one that isn't found. */
export function LocationSearchModal({ ref, onClose }: LocationSearchModalProps) {
  const [isOpen, setOpen] = useState(false)
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close: () => setOpen(false) }), [])
  return (
    <VimbleCustomModal visible={isOpen} dataAutomationId="location-search">
      <LocationSearchPage onClose={onClose} />
    </VimbleCustomModal>
  )
}

const minLetters = 2
const searchDelay = 300

function LocationSearchPage({ onClose }: { onClose: () => void }) {
  const t = useTexts()
  const { spacing } = useVimble()
  const [searchText, setSearchText] = useAtom(searchTextAtom)
  const { projectSearchState, projectResults, locationSuggestions, ...ui } = useAtomValue(locationSearchModalUIAtom)
  const locale = useAtomValue(currentLocaleAtom)
  const searchProjects = useSetAtom(setProjectActionAtom)
  const suggestPlaces = useSetAtom(setLocationSuggestionsActionAtom)
  const selectProject = useSetAtom(selectProjectActionAtom)
  const cancelSelection = useSetAtom(cancelSelectionAtom)
  const enterManually = useSetAtom(enterManuallyActionAtom)
  const selection = useAtomValue(selectProjectResultAtom)
  const [isExpanded, setExpanded] = useState(false)
  const query = searchText.trim()
  const isSearching = query.length >= minLetters

  const search = useEffectEvent(() => {
    const { excludeStateGroup, projectTypeGroupExclude, shouldShowLocationSuggestions } = ui
    searchProjects({ searchText: query, projectTypeGroupExclude, excludeStateGroup })
    if (shouldShowLocationSuggestions) suggestPlaces({ searchText: query, excludeStateGroup })
  })
  useEffect(() => {
    if (query.length < minLetters) return
    const timer = setTimeout(search, searchDelay)
    return () => clearTimeout(timer)
  }, [query])

  function close() {
    cancelSelection()
    onClose()
  }
  async function select({ id }: ProjectHint) {
    if (await selectProject(id)) close()
  }
  async function enter() {
    await enterManually(query)
    close()
  }

  const isSelecting = selection?.status === 'loading'
  const isLoading = projectSearchState?.status === 'loading'
  const suggestions = isSearching && ui.shouldShowLocationSuggestions && (
    <LocationSuggestionSection
      suggestions={locationSuggestions}
      onPress={({ displayText }) => setSearchText(displayText?.en ?? '')}
      spacing={spacing}
    />
  )

  return (
    <>
      <VimbleCustomModal.Header title={t('location_search_title')} onClose={close} />
      <VimbleCustomModal.Body>
        <SearchBox
          testID="test-location-search-text"
          label={t('location_search_placeholder')}
          value={searchText}
          onChangeText={text => setSearchText(replaceQuotes(text))}
          autoFocus
          maxLength={100}
          style={{ paddingHorizontal: spacing('x4') }}
        />
        {selection?.status === 'failure' && (
          <Alert color="red" style={{ margin: spacing('x4'), marginBottom: 0 }}>
            <Alert.Icon />
            <Alert.Layout>
              <Alert.Layout.Title>{t('location_search_select_failed_title')}</Alert.Layout.Title>
              <Alert.Layout.BodyText numberOfLines={undefined}>
                {t('location_search_select_failed_description')}
              </Alert.Layout.BodyText>
            </Alert.Layout>
          </Alert>
        )}
        <View style={styles.results} aria-busy={isLoading || isSelecting}>
          {isSearching && projectSearchState?.status === 'failure' ? (
            <ResultFailure
              exception={projectSearchState.exception}
              reason={failureReason(projectSearchState.exception)}
              retry={search}
            />
          ) : (
            <LongList
              // All results arrive at once, so different ones are from another search.
              searchKey={projectResults.map(({ id }) => id).join()}
              data={isSearching ? projectResults : []}
              extraData={[query, isSelecting]}
              keyExtractor={({ id }) => id}
              keyboardShouldPersistTaps="handled"
              ListHeaderComponent={
                <>
                  {suggestions}
                  {(isLoading || isSelecting) && <Spinner style={{ margin: spacing('x4') }} />}
                </>
              }
              ListEmptyComponent={
                isSearching && projectSearchState?.status === 'success' ? (
                  <Text typography="body/s" style={[styles.nothing, { padding: spacing('x4') }]}>
                    {t('location_search_nothing_found')}
                  </Text>
                ) : null
              }
              renderItem={({ item }) => (
                <ProjectResultItem
                  item={item}
                  searchText={query}
                  locale={locale}
                  disabled={isSelecting}
                  onPress={select}
                  spacing={spacing}
                />
              )}
            />
          )}
        </View>
      </VimbleCustomModal.Body>
      <Divider />
      <ManualEntrySection
        onEnterManually={enter}
        spacing={spacing}
        isExpanded={isExpanded}
        onToggle={() => setExpanded(!isExpanded)}
      />
    </>
  )
}

const styles = StyleSheet.create({ results: { flex: 1 }, nothing: { textAlign: 'center' } })
