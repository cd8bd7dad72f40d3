import { useFocusEffect } from '@react-navigation/native'
import { LongList } from '@vimble/list/LongList'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { referenceData } from '../../../base/codes/referenceData'
import { ApolloHelper } from '../../../base/errors/ApolloHelper'
import { VerifyAccountExpired } from '../../../base/errors/VerifyAccountExpired'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Icon } from '../../../kit/icons/Icon'
import { MenuButton } from '../../../kit/menu/MenuButton'
import { ErrorView } from '../../../kit/message/ErrorView'
import { ExpiredAccount } from '../../../kit/message/ExpiredAccount'
import { Touchable } from '../../../kit/press/Touchable'
import { LoadingSection } from '../../../kit/progress/LoadingSection'
import { RootView } from '../../../kit/RootView'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { Listing } from '../../../stores/listings/Listing'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import { useListingsNews } from '../../../stores/listings-management/useListingsNews'
import { actionsOf } from '../actions/actionTable'
import { ListingActionDialogs } from '../actions/ListingActionDialogs'
import type { CardAction } from '../actions/logAction'
import { useListingActions } from '../actions/useListingActions'
import { BulkActionDialogs } from '../bulk/BulkActionDialogs'
import { BulkActionFooter } from '../bulk/BulkActionFooter'
import { BulkActionHeader } from '../bulk/BulkActionHeader'
import { type BulkActions, useBulkActions } from '../bulk/useBulkActions'
import { ListingCard } from '../card/ListingCard'
import { ListingCardHelper } from '../card/ListingCardHelper'
import { StatusTabs } from './StatusTabs'
import { useListings } from './useListings'

const onCards: readonly string[] = ['readvertise', 'upgrade', 'reactivate'] satisfies CardAction[]
const cardActionsOf = (listing: Listing) =>
  actionsOf(listing).filter((action): action is CardAction => onCards.includes(action))

/** The listing to which something has just been done, until the agent leaves. The list is read again for it. */
function useMarked(reload: () => unknown) {
  const { listingActionId } = useListingsManagement()
  const [marked, setMarked] = useState<string | null>(null)
  useListingsNews(() => {
    setMarked(listingActionId)
    void reload()
  })
  useFocusEffect(useCallback(() => () => setMarked(null), []))
  return marked
}

const NoListings = () => (
  <View style={styles.empty}>
    <Icon iconName="search_no_result" style={styles.glyph} />
    <Text style={styles.text}>{translate('listings_empty')}</Text>
  </View>
)

/** A card that the agent can choose. */
function Choice({ listing, bulk }: { listing: Listing; bulk: BulkActions }) {
  const isSelected = bulk.isSelected(listing.id)
  const isDisabled = bulk.disableListingCard(listing)
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={ListingCardHelper.getTitle(listing) ?? undefined}
      disabled={isDisabled}
      onPress={() => bulk.onPressItem(listing.id)}
      style={isDisabled && styles.disabled}
    >
      <ListingCard listing={listing} actions={[]} onAction={() => undefined} isMarked={isSelected} />
    </Touchable>
  )
}

interface ContentProps {
  statusCode: number
  answer: ReturnType<typeof useListings>
  bulk: BulkActions
}

function Content({ statusCode, answer, bulk }: ContentProps) {
  const { listings, error, reload, retry, fetchMore } = answer
  const marked = useMarked(reload)
  const actions = useListingActions(() => void reload())
  if (!listings) {
    if (!error) return <LoadingSection />
    if (VerifyAccountExpired(error)) return <ExpiredAccount />
    return (
      <ErrorView
        title={translate('error_title')}
        description={ApolloHelper.getErrorMessage(error)}
        actionLabel={translate('try_again')}
        action={retry}
      />
    )
  }
  return (
    <>
      <LongList
        // Another status begins at its top.
        key={statusCode}
        data={listings}
        extraData={[marked, bulk]}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) =>
          bulk.isOn ? (
            <Choice listing={item} bulk={bulk} />
          ) : (
            <ListingCard
              listing={item}
              actions={cardActionsOf(item)}
              onAction={actions.onAction}
              isMarked={item.id === marked}
            />
          )
        }
        onEndReached={fetchMore}
        ListEmptyComponent={NoListings}
        contentContainerStyle={styles.list}
      />
      <ListingActionDialogs actions={actions} />
    </>
  )
}

/** The agent's listings, those of one status at a time. */
export function Listings() {
  const { top } = useSafeAreaInsets()
  const [statusCode, setStatusCode] = useState<number>(referenceData.statusCodes.online)
  const answer = useListings(statusCode)
  const bulk = useBulkActions({
    listings: answer.listings ?? [],
    statusCode,
    onExpired: () => void answer.reload()
  })
  useEffect(() => Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.listings), [])
  return (
    <RootView>
      {bulk.isOn ? (
        <BulkActionHeader bulk={bulk} />
      ) : (
        <>
          <View style={[styles.header, { height: 56 + top, paddingTop: top }]}>
            <MenuButton />
            <Text role="heading" style={styles.title}>
              {translate('listings')}
            </Text>
            {bulk.isOffered ? (
              <Button aria-label={translate('bulk_actions')} iconStart="more" onPress={bulk.openSheet} />
            ) : null}
          </View>
          <StatusTabs statusCode={statusCode} totals={answer.totals} onSelect={setStatusCode} />
        </>
      )}
      <Content statusCode={statusCode} answer={answer} bulk={bulk} />
      <BulkActionFooter bulk={bulk} />
      <BulkActionDialogs bulk={bulk} />
    </RootView>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Fonts.weight500_20, flex: 1, color: Colors.text },
  list: { paddingBottom: 16 },
  disabled: { opacity: 0.4 },
  empty: { alignItems: 'center', gap: 12, padding: 48 },
  glyph: { fontSize: 64, color: Colors.badgeGray },
  text: { ...Fonts.weight300_16, textAlign: 'center', color: Colors.text02 }
})
