import { useNavigation } from '@react-navigation/native'
import { LongList, type LongListHandle } from '@vimble/list/LongList'
import { type Ref, useCallback, useMemo } from 'react'
import { RefreshControl, StyleSheet } from 'react-native'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { ListEnd } from '../../../kit/lists/ListEnd'
import { ExpiredAccount } from '../../../kit/message/ExpiredAccount'
import { LoadingSection } from '../../../kit/progress/LoadingSection'
import { Progress } from '../../../kit/progress/Progress'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Lead } from '../../../stores/leads/Lead'
import type { LeadSection } from '../../../stores/leads/sections'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { GenericErrorView } from '../GenericErrorView'
import { LEAD_DETAILS } from '../routes'
import { EmptyLeads } from './EmptyLeads'
import { LeadCard } from './LeadCard'
import { useReloadLeads } from './useReloadLeads'

/** A row of the list: a lead, or the name of a section as its heading. */
export type LeadRow = Lead | LeadSection['name']

const isHeading = (row: LeadRow) => typeof row === 'string'

/** The leads that match the filters and the search, newest first. */
export function LeadList({ ref }: { ref: Ref<LongListHandle<LeadRow>> }) {
  const {
    leads,
    leadsError,
    isLeadsLoading,
    isLeadsRefreshing,
    isLoadMore,
    refreshLeads,
    fetchLeadCount,
    loadMore,
    retryLoad,
    mutateReadLead
  } = useLeadManagement()
  const reloadLeads = useReloadLeads()
  const navigation = useNavigation<ScreenNavigation>()
  const rows = useMemo(() => leads.flatMap(({ name, data }): LeadRow[] => [name, ...data]), [leads])
  const open = useCallback(
    ({ id, isRead }: Lead) => navigation.navigate(LEAD_DETAILS, { leadId: id, isRead: isRead === true }),
    [navigation]
  )
  // Mark a lead as read after a call, so that the agent doesn't call the same enquirer again.
  const markRead = useCallback(
    ({ id, isRead }: Lead) => {
      if (!isRead) void mutateReadLead({ leadId: id })
    },
    [mutateReadLead]
  )
  const refresh = () => {
    void reloadLeads()
    void fetchLeadCount()
  }
  const renderItem = useCallback(
    ({ item }: { item: LeadRow }) =>
      typeof item === 'string' ? (
        <Text role="heading" style={styles.heading}>
          {translate(`leads_section_${item}`)}
        </Text>
      ) : (
        <LeadCard lead={item} onPress={open} onCall={markRead} />
      ),
    [open, markRead]
  )

  if (VerifyAccountExpired(leadsError)) return <ExpiredAccount />
  if (leadsError && rows.length === 0) return <GenericErrorView retry={() => void refreshLeads()} />
  if (isLeadsLoading) return <LoadingSection />
  return (
    <LongList
      ref={ref}
      testID="section-list"
      data={rows}
      keyExtractor={row => (typeof row === 'string' ? row : row.id)}
      getItemType={row => (isHeading(row) ? 'heading' : 'lead')}
      renderItem={renderItem}
      // Disable this, because new leads would otherwise scroll the list away from its top.
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={<RefreshControl refreshing={isLeadsRefreshing} onRefresh={refresh} />}
      onEndReachedThreshold={0.5}
      onEndReached={loadMore}
      ListEmptyComponent={EmptyLeads}
      ListFooterComponent={
        isLoadMore ? (
          <Progress style={styles.progress} />
        ) : (
          <ListEnd hasFailed={Boolean(leadsError)} retry={retryLoad} />
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  heading: {
    ...Fonts.weight500_14,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 8,
    color: Colors.text02,
    backgroundColor: Colors.background01
  },
  progress: { height: 64 }
})
