import { openExternally } from '@platform/links/outsideLinks'
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native'
import { focusableScrollProps } from '@vimble/foundation/focusableScrollProps'
import { useBackHandler } from '@vimble/foundation/useBackHandler'
import { LongList } from '@vimble/list/LongList'
import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Analytics } from '../../base/analytics/Analytics'
import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import { useAppContext } from '../../base/app-context/AppContext'
import { ApolloHelper } from '../../base/errors/ApolloHelper'
import { DeepLinkHandler } from '../../base/links/DeepLinkHandler'
import { openScreen } from '../../base/navigation/openScreen'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { CREDIT_HISTORY, SUBSCRIPTION } from '../../base/navigation/screenNames'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { Header } from '../../kit/header/Header'
import { ErrorView } from '../../kit/message/ErrorView'
import { ExpiredAccount } from '../../kit/message/ExpiredAccount'
import { LoadingSection } from '../../kit/progress/LoadingSection'
import { Progress } from '../../kit/progress/Progress'
import { RootView } from '../../kit/RootView'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import { useIsUnifiedAdProductEnabled } from '../../stores/user/useIsUnifiedAdProductEnabled'
import type { CreditUsage } from './CREDIT_USAGE_QUERY'
import { CreditUsageRow } from './CreditUsageRow'
import type { FiltersState } from './FiltersState'
import { type DateSection, useCreditUsage } from './useCreditUsage'

/** A section header (string) or an entry. One flat list, so that only visible rows render. */
type Row = string | { record: CreditUsage; isFirst: boolean }

function rowsOf(sections: readonly DateSection[]) {
  const rows: Row[] = []
  const headers: number[] = []
  for (const { title, data } of sections) {
    headers.push(rows.length)
    rows.push(title, ...data.map((record, index) => ({ record, isFirst: index === 0 })))
  }
  return { rows, headers }
}

const SectionHeader = ({ title }: { title: string }) => (
  <View style={styles.header}>
    <Text role="heading" style={styles.headerText}>
      {title}
    </Text>
    <Text style={styles.headerText}>{translate('credit')}</Text>
  </View>
)

const renderRow = ({ item }: { item: Row }) =>
  typeof item === 'string' ? (
    <SectionHeader title={item} />
  ) : (
    <View style={!item.isFirst && styles.separated}>
      <CreditUsageRow record={item.record} />
    </View>
  )

const NoUsage = () => (
  <View style={styles.empty}>
    <Text style={styles.emptyTitle}>{translate('credit_history_empty_title')}</Text>
    <Text style={styles.emptyText}>{translate('credit_history_empty_desc')}</Text>
  </View>
)

function Content({ filters }: { filters?: FiltersState }) {
  const usage = useCreditUsage(filters)
  const sections = usage.creditUsage.formattedData
  const { rows, headers } = useMemo(() => rowsOf(sections ?? []), [sections])
  if (usage.loading) return <LoadingSection />
  if (usage.accountExpired) return <ExpiredAccount />
  if (usage.error)
    return (
      <ErrorView
        title={translate('error_title')}
        description={ApolloHelper.getErrorMessage(usage.error)}
        actionLabel={translate('try_again')}
        action={usage.fetchCreditUsage}
      />
    )
  if (!rows.length) return <NoUsage />
  return (
    <LongList
      {...focusableScrollProps}
      data={rows}
      keyExtractor={(_, index) => String(index)}
      getItemType={row => typeof row}
      renderItem={renderRow}
      stickyHeaderIndices={headers}
      onEndReached={usage.fetchMoreCreditUsage}
      ListFooterComponent={usage.nextPageToken ? <Progress style={styles.more} /> : null}
    />
  )
}

function FilterButton({ filtersState, counter = 0 }: { filtersState?: FiltersState; counter?: number }) {
  return (
    <View>
      <Button
        iconStart="filters"
        aria-label={translate(counter ? 'credit_history_filters_set' : 'credit_history_filters', { count: counter })}
        onPress={() => openScreen('CreditHistoryFilters', { filtersState })}
        style={styles.filters}
      />
      {counter ? (
        <View style={styles.badge}>
          <Text aria-hidden style={styles.count}>
            {counter}
          </Text>
        </View>
      ) : null}
    </View>
  )
}

const openSubscription = () => {
  openScreen(SUBSCRIPTION)
  return true
}

/** Shows what the agent's credits were spent on. */
export function CreditHistory() {
  const navigation = useNavigation()
  const { filtersState, counter } = useRoute<ScreenRoute<typeof CREDIT_HISTORY>>().params ?? {}
  const hasReport = useIsUnifiedAdProductEnabled() === true
  const { dorvelleUrl } = useAppContext().urls
  useBackHandler(openSubscription, useIsFocused())
  useEffect(() => Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.creditReporting), [])
  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header
        navigation={navigation}
        title={translate('credit_history')}
        testId="credit-history"
        headerLeftOnPress={openSubscription}
        headerRight={<FilterButton filtersState={filtersState} counter={counter} />}
      />
      {hasReport ? (
        <Button.Outlined
          title={translate('view_universal_credits_reporting')}
          onPress={() => void openExternally(`${dorvelleUrl}/v2/reports/universal-credits`)}
          style={styles.report}
        />
      ) : null}
      <View style={styles.content}>
        <Content filters={filtersState} />
      </View>
    </RootView>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  report: { margin: 16 },
  filters: { width: 48, height: 48, paddingHorizontal: 0 },
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7.5,
    backgroundColor: Colors.visibility3rd,
    pointerEvents: 'none'
  },
  count: { ...Fonts.weight500_10, lineHeight: 15, color: Colors.white },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Colors.gray100
  },
  headerText: { ...Fonts.weight500_14, color: Colors.text },
  separated: { borderTopWidth: 1, borderTopColor: Colors.divider },
  more: { padding: 24 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  emptyTitle: { ...Fonts.weight500_18, textAlign: 'center', color: Colors.text },
  emptyText: { ...Fonts.weight300_16, lineHeight: 22, textAlign: 'center', color: Colors.text02 }
})
