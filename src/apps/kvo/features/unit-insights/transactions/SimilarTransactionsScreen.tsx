import { injectViewId } from '@platform/react/injectViewId'
import { LongList } from '@vimble/list/LongList'
import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { PropertyTypeGroup } from '../../../base/constants/transactions'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Loader } from '../../../kit/Loader'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { useStore } from '../../../stores/StoreProvider'
import { DropdownTextField } from '../address/DropdownTextField'
import { IntentType } from '../data/choices'
import { useRequestingScreen } from '../data/useRequestingScreen'
import { DateRangeModal } from './DateRangeModal'
import { ProjectModal } from './ProjectModal'
import { Title } from './Title'
import type { TransactionItem } from './TransactionAccordion'
import { TransactionsSection } from './TransactionsSection'
import { UnitInsightsNoTransactionsScreen } from './UnitInsightsNoTransactionsScreen'
import { groupByMonth, priceText, psfText, sizeOf, type Transaction } from './usePastTransactionTabularData'
import { useStyles } from './useStyles'
import { useTransactionDetailsHelper } from './useTransactionDetailsHelper'

/** Bottom sheets of this screen, of which only one can be open. */
const FilterModalType = { None: 'none', DateRange: 'date_range', Project: 'project' } as const
type FilterModalType = (typeof FilterModalType)[keyof typeof FilterModalType]

const toItem = (node: Transaction, id: string): TransactionItem => ({
  id,
  transactedPrice: priceText(node.transactedPrice),
  psf: psfText(node.psf ?? node.psfMin),
  areaSqft: sizeOf(node),
  projectName: node.projectName ?? '',
  bedroom: node.bedrooms,
  bathroom: node.bathrooms
})

const filter = 'unit_insights.projectDetails.similarTransactions.filter'

/** Sales and rentals in similar projects, by month. */
export const SimilarTransactionsScreen = observer(() => {
  useRequestingScreen()
  const { unitInsightsData: store } = useStore()
  const { filters, selectedDatelabel, similarProjectNames, similarSalesTransaction, similarRentalTransaction } = store
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const styles = useStyles()
  const [intent, setIntent] = useState(store.intentType)
  const [modal, setModal] = useState<FilterModalType>(FilterModalType.None)
  const [openIds, setOpenIds] = useState<ReadonlySet<string>>(new Set())
  const { fetchSimilarTransactions, callTransactionAPI, createCommonFilters } = useTransactionDetailsHelper(intent)

  // Also replace a project that was selected for another unit or unit type, and has no similar homes of this one.
  useEffect(() => {
    const [projectName] = similarProjectNames
    if (projectName && !similarProjectNames.includes(filters.projectName ?? ''))
      store.setFilters({ ...filters, projectName })
  }, [store, filters, similarProjectNames])
  useEffect(() => void fetchSimilarTransactions(), [fetchSimilarTransactions])

  const isSale = intent === IntentType.Sale
  const piece = isSale ? 'similarSalesTransaction' : 'similarRentalTransaction'
  const page = isSale ? similarSalesTransaction?.salesTransactionsSG : similarRentalTransaction?.rentalTransactionsSG
  const edges = page?.edges
  const months = useMemo(() => {
    const list = [piece, filters.projectName, selectedDatelabel].join()
    // Transactions have no ID, but keep their position within the same list.
    const rows = (edges ?? []).map(({ node }: { node: Transaction }, index) => ({ node, id: `${list} ${index}` }))
    return [...groupByMonth(rows, ({ node }) => node.contractDate)].map(([monthName, found]) => ({
      monthName,
      transaction: found.map(({ node, id }) => toItem(node, id))
    }))
  }, [edges, piece, filters.projectName, selectedDatelabel])

  const lastRequestedPage = useRef<unknown>(undefined)
  const loadMore = () => {
    if (!page?.pageInfo.hasNextPage || lastRequestedPage.current === page) return
    lastRequestedPage.current = page
    void callTransactionAPI(createCommonFilters(), page.pageInfo.endCursor)
  }
  const toggle = (id: string) => {
    const next = new Set(openIds)
    if (!next.delete(id)) next.add(id)
    setOpenIds(next)
  }

  const failure = (
    <LoadFailure
      testID="similar-transactions-failure"
      text="unit_insights.projectDetails.similarTransactions.failure"
      onRetry={store.tryAgain}
    />
  )
  // Without a selected project, no transactions are loaded, so use the state of the search for similar projects.
  const state = store.stateOf(filters.projectName ? piece : 'similarProjects')
  const close = () => setModal(FilterModalType.None)

  return (
    <View {...injectViewId('similar-transactions')} style={styles.screen}>
      <LongList
        data={months}
        extraData={openIds}
        keyExtractor={({ monthName }) => monthName}
        renderItem={({ item }) => (
          <TransactionsSection
            {...item}
            openIds={openIds}
            onToggle={toggle}
            intentType={intent}
            isPropertyTypeHDB={store.projectDetails?.property_type_group === PropertyTypeGroup.Hdb}
          />
        )}
        ItemSeparatorComponent={() => <View style={styles.gap} />}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
        onEndReachedThreshold={0.5}
        onEndReached={loadMore}
        ListHeaderComponent={
          <View style={styles.head}>
            <Title localIntentType={intent} setLocalIntentType={setIntent} />
            <View style={styles.filters}>
              <View style={styles.halfWidthFilter}>
                <DropdownTextField
                  testID="similar-transactions-period"
                  title={formatMessage({ id: `${filter}.date_range` })}
                  value={selectedDatelabel}
                  onPress={() => setModal(FilterModalType.DateRange)}
                />
              </View>
              <DropdownTextField
                testID="similar-transactions-project"
                title={formatMessage({ id: `${filter}.projects` })}
                placeholder={formatMessage({ id: `${filter}.projects.placeholder` })}
                value={filters.projectName}
                onPress={() => setModal(FilterModalType.Project)}
              />
            </View>
          </View>
        }
        ListEmptyComponent={
          <View style={styles.state}>
            {state === 'failed' ? (
              failure
            ) : state === 'loading' ? (
              <Loader id="similar-transactions-loading" />
            ) : (
              <UnitInsightsNoTransactionsScreen />
            )}
          </View>
        }
        ListFooterComponent={
          page?.pageInfo.hasNextPage ? (
            store.stateOf(`${piece}/more`) === 'failed' ? (
              failure
            ) : (
              <Loader style={styles.more} />
            )
          ) : null
        }
      />
      {modal === FilterModalType.DateRange && <DateRangeModal onClose={close} />}
      {modal === FilterModalType.Project && <ProjectModal onClose={close} />}
    </View>
  )
})
