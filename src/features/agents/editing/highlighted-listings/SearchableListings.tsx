import { ResultLoader } from '@core/result-screens/ResultLoader'
import { Loading, succeededOr } from '@core/results/Result'
import { replaceQuotes } from '@core/texts/replaceQuotes'
import { useVimble } from '@vimble/packages/agent-profile'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { type ReactNode, useDeferredValue, useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CardRecord } from '../../listings/cards/ListingCard'
import { SearchableMultiSelect } from '../../parts/selection/SearchableMultiSelect'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { getAllActiveListingsActionAtom, getAllActiveListingsResultAtom } from './allActiveListingsAtoms'
import { SelectListings } from './SelectListings'

/**
 * Query for all listings, the residential ones first. If `isCommercial` were undefined, the commercial ones would be
 * loaded twice.
 */
const allListings = { isCommercial: false }
const listingsOrLoadingAtom = atom(get => get(getAllActiveListingsResultAtom) ?? Loading)
const searchable = (text: string) => replaceQuotes(text).toLowerCase()
const placeholders: CardRecord[] = Array.from({ length: 8 }, () => ({ isLoading: true }))

/** The listings to select from. Undefined until they have loaded. */
export const selectableListingsAtom = atom(get => succeededOr(get(getAllActiveListingsResultAtom), undefined))

interface SearchableListingsProps {
  multiselect: boolean
  selectedListingIds: readonly string[]
  onChange: (ids: string[]) => void
  /** Shown between the search field and the list. */
  children?: ReactNode
}

/** All active listings of the agent, loaded once, with a search by name and address. */
export function SearchableListings({ multiselect, selectedListingIds, onChange, children }: SearchableListingsProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const [search, setSearch] = useState('')
  const deferredSearch = useDeferredValue(search)
  const listings = useAtomValue(selectableListingsAtom)
  const load = useSetAtom(getAllActiveListingsActionAtom)

  useEffect(() => {
    load(allListings)
    return () => load(null)
  }, [load])

  // Put the initial selection first. The order stays the same while the agent selects others.
  const [initialSelection] = useState(selectedListingIds)
  const matches = useMemo(() => {
    const searchWords = searchable(deferredSearch.trim())
    return listings
      ?.filter(({ name, fullAddress }) => searchable(`${name}\n${fullAddress}`).includes(searchWords))
      .sort((a, b) => Number(initialSelection.includes(b.id)) - Number(initialSelection.includes(a.id)))
  }, [listings, deferredSearch, initialSelection])
  const list = { multiselect, searchText: deferredSearch }
  return (
    <SearchableMultiSelect>
      <View style={{ paddingHorizontal: spacing('x4'), paddingTop: spacing('x4') }}>
        <SearchableMultiSelect.TextInput
          testID="listing-search-input"
          placeholder={t('search_for_listing')}
          value={search}
          onChangeText={setSearch}
          onClear={() => setSearch('')}
        />
      </View>
      {children}
      <View style={styles.fill}>
        <ResultLoader
          atom={listingsOrLoadingAtom}
          onRetry={() => load(allListings)}
          LoadingComponent={<SelectListings {...list} data={placeholders} />}
        >
          <SelectListings
            {...list}
            testID="listings-to-choose"
            data={matches}
            selectedListingIds={selectedListingIds}
            onChange={onChange}
          />
        </ResultLoader>
      </View>
    </SearchableMultiSelect>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
