import { ResultLoader } from '@core/result-screens/ResultLoader'
import { Loading, succeededOr } from '@core/results/Result'
import { useVimble } from '@vimble/packages/agent-profile'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { useDeferredValue, useEffect, useMemo, useState } from 'react'
import { View } from 'react-native'
import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { useSave } from '../../frame/useSave'
import type { CardRecord } from '../../listings/cards/ListingCard'
import { Screen } from '../../navigation/Screen'
import { useScreenParams } from '../../navigation/useAgentsNavigation'
import { SearchableMultiSelect } from '../../parts/selection/SearchableMultiSelect'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { getAllActiveListingsActionAtom, getAllActiveListingsResultAtom } from './allActiveListingsAtoms'
import { SelectListings } from './SelectListings'
import { updateHighlightedListingsAtoms } from './updateHighlightedListingsAtoms'

/** Commercial ones come with them; without this field they would come twice. */
const allListings = { isCommercial: false }
const shownResultAtom = atom(get => get(getAllActiveListingsResultAtom) ?? Loading)
const listingsAtom = atom(get => succeededOr(get(getAllActiveListingsResultAtom), undefined))
const placeholders: CardRecord[] = Array.from({ length: 8 }, () => ({ isLoading: true }))

/** The agent ticks the listings that buyers see first. */
export function EditHighlightedListings() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { listingIds } = useScreenParams(Screen.EditHighlightedListings)
  const [selected, select] = useState(listingIds)
  const [search, setSearch] = useState('')
  const sought = useDeferredValue(search)
  const listings = useAtomValue(listingsAtom)
  const load = useSetAtom(getAllActiveListingsActionAtom)
  const save = useSave(updateHighlightedListingsAtoms)

  useEffect(() => {
    load(allListings)
    return () => load(null)
  }, [load])

  const found = useMemo(() => {
    const words = sought.trim().toLowerCase()
    return listings?.filter(({ name, fullAddress }) => `${name}\n${fullAddress}`.toLowerCase().includes(words))
  }, [listings, sought])
  const list = { multiselect: true, searchText: sought }
  return (
    <EditScreenWrapper
      header={{ title: t('highlighted_listings') }}
      isContentScrollable={false}
      footer={[
        {
          title: t('save'),
          testID: 'save-highlighted-listings-button',
          disabled: !listings,
          onPress: () => save({ listingIds: selected })
        }
      ]}
      style={{ padding: 0 }}
    >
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
        <SearchableMultiSelect.Helper.Counter counter={selected.length} />
        <View style={{ flex: 1 }}>
          <ResultLoader
            atom={shownResultAtom}
            onRetry={() => load(allListings)}
            LoadingComponent={<SelectListings {...list} data={placeholders} />}
          >
            <SelectListings
              {...list}
              testID="listings-to-choose"
              data={found}
              selectedListingIds={selected}
              onChange={select}
            />
          </ResultLoader>
        </View>
      </SearchableMultiSelect>
    </EditScreenWrapper>
  )
}
