import { LongList } from '@vimble/list/LongList'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Loader } from '../../../kit/Loader'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { FeaturedAgentTabKeys } from '../../../stores/featured-agent/keys'
import { useStore } from '../../../stores/StoreProvider'
import { getCardSize } from './cardSize'
import { FeaturedAgentCard } from './FeaturedAgentCard'
import { ListHeaderComponent } from './ListHeaderComponent'
import { NoResults } from './NoResults'
import { slotSections } from './slotSections'

interface Row {
  /** Key of the section: a tab's key or, for new developments, a `NewLaunchesKey`. */
  key: string
  /** Undefined in the section's header row. */
  slots?: FeaturedAgentSlot[]
  count: number
}

const keyOf = ({ key, slots }: Row) => `${key} ${slots?.[0]?.objectId ?? ''}`

/** Slots of the open tab, or search results. */
export const SlotList = observer(({ tabKey: ownTabKey }: { tabKey: string }) => {
  const { featuredAgent } = useStore()
  const { width: deviceWidth } = useWindowDimensions()
  const { bookingFetchInfo, listingFetchInfo, searchPropertyFetchInfo, searchPropertyData, searchData } = featuredAgent
  const isSearch = searchPropertyFetchInfo.isSearching || searchPropertyFetchInfo.isLoaded
  const isOwn = !isSearch && ownTabKey === FeaturedAgentTabKeys.Active
  const tabKey = isSearch ? (searchPropertyData?.tabKey ?? ownTabKey) : ownTabKey

  const source = () => {
    if (isSearch) {
      const wasFound = searchPropertyData !== null
      return {
        slots: searchData,
        ...searchPropertyFetchInfo,
        isFailed: wasFound && !searchData,
        retry: () => void featuredAgent.searchPropertySlot()
      }
    }
    const slots = isOwn ? featuredAgent.bookingData : featuredAgent.listingData
    const retry = () => featuredAgent.fetchSlots(tabKey, isOwn ? 'booking' : 'listing')
    return { slots, ...(isOwn ? bookingFetchInfo : listingFetchInfo), isFailed: !slots, retry }
  }
  const { slots, isLoading, isFailed, retry } = source()
  const { width, separatorWidth, cardsCount } = getCardSize(deviceWidth)
  const rows = useMemo(
    () =>
      slotSections(slots, tabKey).flatMap(({ key, slots: found }): Row[] => {
        const count = found.length
        const lines = Array.from({ length: Math.ceil(count / cardsCount) }, (_, line) => ({
          key,
          count,
          slots: found.slice(line * cardsCount, (line + 1) * cardsCount)
        }))
        return [{ key, count }, ...lines]
      }),
    [slots, tabKey, cardsCount]
  )

  if (rows.length === 0) {
    if (isLoading) return <Loader id="slots-loader" style={styles.loader} />
    if (isFailed) return <LoadFailure testID="slots-failure" text="featured_agent.load_failed" onRetry={retry} />
    return <NoResults isSearching={isSearch} />
  }
  return (
    <LongList
      data={rows}
      keyExtractor={keyOf}
      getItemType={({ slots: line }) => (line ? 'cards' : 'header')}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item: { key, slots: line, count } }) =>
        line ? (
          <View style={[styles.line, { columnGap: separatorWidth, paddingBottom: separatorWidth }]}>
            {line.map(slot => (
              <FeaturedAgentCard key={slot.objectId} data={slot} tabKey={key} isOwn={isOwn} width={width} />
            ))}
          </View>
        ) : (
          <ListHeaderComponent tabKey={key} slotsCount={count} currentTabKey={isSearch ? tabKey : ownTabKey} />
        )
      }
    />
  )
})

const styles = StyleSheet.create({
  loader: { marginTop: 48 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  line: { flexDirection: 'row' }
})
