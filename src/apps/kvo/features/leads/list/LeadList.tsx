import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { LongList, type LongListHandle } from '@vimble/list/LongList'
import { Divider, Text, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { type Ref, useCallback, useState } from 'react'
import { RefreshControl, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LEADS_DETAIL } from '../../../base/constants/screenNames'
import { useCollapsibleHeader, useShowHeaderWithoutList } from '../../../base/contexts/useCollapsibleHeader'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Loader } from '../../../kit/Loader'
import { NewServerErrorView } from '../../../kit/message/NewServerErrorView'
import { BOTTOM_TAB_HEIGHT, SNACKBAR_SPACE } from '../../../kit/tab-bar/bottomTabHeight'
import { Platform } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { QuickContact } from '../contact/QuickContact'
import type { LeadSection } from '../model/sections'
import { LeadCardView } from './LeadCardView'
import { LeadSectionHeader } from './LeadSectionHeader'
import { LeadsPlaceholder } from './LeadsPlaceholder'
import { ListEmpty } from './ListEmpty'
import { tab } from './tab'

export type LeadRow = { title: string; sectionIndex: number } | { lead: LeadRecord; index: number }

/** Caches the list's row objects, because a new object would re-render the lead's card. */
const rowCache = new WeakMap<LeadRecord, Extract<LeadRow, { lead: LeadRecord }>>()

function rowOf(lead: LeadRecord, index: number): LeadRow {
  const cachedRow = rowCache.get(lead)
  if (cachedRow?.index === index) return cachedRow
  const row = { lead, index }
  rowCache.set(lead, row)
  return row
}

const rowsOf = (sections: readonly LeadSection[]): LeadRow[] => {
  let index = 0
  return sections.flatMap(({ title, data }, sectionIndex): LeadRow[] => [
    { title, sectionIndex },
    ...data.map(lead => rowOf(lead, index++))
  ])
}
const keyOf = (row: LeadRow) => ('lead' in row ? row.lead.leadId : `section-${row.sectionIndex}`)
const kindOf = (row: LeadRow) => ('lead' in row ? 'lead' : 'section')

interface LeadListProps {
  ref: Ref<LongListHandle<LeadRow>>
  refresh: () => Promise<void>
}

/** The leads that match the filters and the search, newest first. */
export const LeadList = observer(({ ref, refresh }: LeadListProps) => {
  const { leads } = useStore()
  const bottomPadding = useSafeAreaInsets().bottom + BOTTOM_TAB_HEIGHT + SNACKBAR_SPACE
  const { onScroll, onScrollEndDrag, onContentSizeChange } = useCollapsibleHeader()
  const navigation = useNavigation<ScreenNavigation>()
  const [leadToContact, setLeadToContact] = useState<LeadRecord>()
  const [isRefreshing, setRefreshing] = useState(false)
  const { data, fetchInfo, hasLoadFailed, appliedFilter, hasMore } = leads

  const open = useCallback(
    ({ leadId }: LeadRecord) => navigation.navigate(LEADS_DETAIL, { leadId, origin: 'Leads' }),
    [navigation]
  )
  const renderItem = useCallback(
    ({ item }: { item: LeadRow }) =>
      'lead' in item ? (
        <>
          <LeadCardView {...item} onPress={open} onContact={setLeadToContact} />
          <Divider />
        </>
      ) : (
        <LeadSectionHeader {...item} />
      ),
    [open]
  )
  const handlePullToRefresh = async () => {
    setRefreshing(true)
    await refresh()
    setRefreshing(false)
  }

  useShowHeaderWithoutList(data.length > 0 && !appliedFilter, tab)
  // Don't show the leads of the previous filters as if they matched the new ones.
  if (appliedFilter || (data.length === 0 && (fetchInfo.loading || !fetchInfo.loaded))) return <LeadsPlaceholder />
  if (data.length === 0) {
    return hasLoadFailed ? (
      <NewServerErrorView onPressTryAgain={() => void refresh()} style={{ paddingBottom: bottomPadding }} />
    ) : (
      <ListEmpty />
    )
  }
  return (
    <View style={styles.list}>
      <LongList
        ref={ref}
        {...injectViewId('lead-list')}
        data={rowsOf(data)}
        keyExtractor={keyOf}
        getItemType={kindOf}
        renderItem={renderItem}
        ListFooterComponent={ListFooter}
        contentContainerStyle={{ paddingBottom: bottomPadding }}
        // Show new leads at the top right away. By default, the list would scroll to keep the current rows in place.
        maintainVisibleContentPosition={{ disabled: true }}
        scrollEventThrottle={16}
        onScroll={onScroll(tab)}
        onScrollEndDrag={onScrollEndDrag(tab)}
        onContentSizeChange={onContentSizeChange(tab)}
        onEndReachedThreshold={1}
        onEndReached={() => {
          // Don't load more leads automatically after a failure. The agent can press the retry button.
          if (hasMore && !hasLoadFailed) void leads.fetchMoreLeads()
        }}
        refreshControl={
          Platform.platform === 'web' ? undefined : (
            <RefreshControl refreshing={isRefreshing} onRefresh={handlePullToRefresh} />
          )
        }
      />
      <QuickContact lead={leadToContact} onClose={() => setLeadToContact(undefined)} />
    </View>
  )
})

const ListFooter = observer(() => {
  const { leads } = useStore()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { isOutdated, hasMore, hasLoadFailed } = leads
  const hasFailed = isOutdated || (hasLoadFailed && hasMore)
  return (
    <View style={[styles.footer, { padding: spacing('x4'), gap: spacing('x2') }]}>
      {leads.isFetchMore && <Loader id="leads-more" />}
      {hasFailed && (
        <>
          <Text typography="body/xs">
            {formatMessage({ id: isOutdated ? 'leads.refresh_failed' : 'leads.more_failed' })}
          </Text>
          <Button {...injectViewId('leads-more-retry')} type="secondary" small onPress={() => void leads.fetchLeads()}>
            <Button.Text>{formatMessage({ id: 'common.retry' })}</Button.Text>
          </Button>
        </>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  list: { flex: 1 },
  footer: { alignItems: 'center' }
})
