import { CardPressGuard } from '@vimble/front/CardPressGuard'
import { memo } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { getEventLabel } from '../../../base/analytics/getEventLabel'
import { referenceData } from '../../../base/codes/referenceData'
import { Icon } from '../../../kit/icons/Icon'
import { MarketImpressionAvg } from '../../../kit/market/MarketImpressionAvg'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import type { Listing } from '../../../stores/listings/Listing'
import { type ListMovement, useMovementState } from '../list/listMovement'
import { CardButtons } from './CardButtons'
import { CardSummary } from './CardSummary'
import type { CardAction } from './cardActions'
import { ListingCardHelper } from './ListingCardHelper'

const { event, eventCategory, eventAction, eventSource } = AnalyticsString

const { productCodes, statusCodes } = referenceData

/** Compares the listing's impressions with its district's average. Sends no requests while the list is scrolling. */
function Impression({ listing, movement }: { listing: Listing; movement: ListMovement }) {
  const isMoving = useMovementState(movement, 'isMoving')
  const tierCode = listing.listingProduct?.code
  const statusCode = listing.status?.code
  if (tierCode !== productCodes.standard || statusCode === statusCodes.draft) return null
  return (
    <View style={styles.figure}>
      <MarketImpressionAvg
        // Remount for each listing, because the list reuses its cards.
        key={listing.id}
        listingId={listing.id}
        tierCode={tierCode}
        statusCode={statusCode}
        isMoving={isMoving}
      />
    </View>
  )
}

interface ListingCardProps {
  listing: Listing
  /** Whether the agent's last action was on this listing. */
  isMarked: boolean
  /** Whether the agent is selecting listings. */
  isBulkActionMode: boolean
  isSelected: boolean
  /** Whether the listing can't be selected. */
  isDisabled: boolean
  /** Size of the cards, which shrink while the agent selects listings. */
  scale: Animated.AnimatedInterpolation<number>
  movement: ListMovement
  /** Opens or selects the listing. */
  onPressItem: (listing: Listing) => void
  onLongPressItem: (listing: Listing) => void
  onAction: (action: CardAction, listing: Listing) => void
}

/** Card of a listing with buttons for the main actions. The list recycles cards, so don't keep state in them. */
export const ListingCard = memo(function ListingCard({
  listing,
  isMarked,
  isBulkActionMode,
  isSelected,
  isDisabled,
  scale,
  movement,
  onPressItem,
  onLongPressItem,
  onAction
}: ListingCardProps) {
  const title = ListingCardHelper.getName(listing) || undefined
  const open = () => {
    Analytics.logEvent(event.listingClick, {
      eventCategory: eventCategory.listingClick,
      eventAction: eventAction.viewItem,
      eventLabel: getEventLabel(listing.status?.code),
      eventSource: eventSource.myListings
    })
    onPressItem(listing)
  }
  const select = isDisabled ? undefined : () => onPressItem(listing)
  const press = isBulkActionMode ? select : open
  return (
    <Animated.View
      role="group"
      aria-label={title}
      style={[
        styles.card,
        isMarked && !isBulkActionMode && styles.marked,
        isSelected && styles.selected,
        isDisabled && styles.disabled,
        { transform: [{ scale }] }
      ]}
    >
      {/* Keyboards and screen readers use the title or the checkbox. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={!press && isBulkActionMode}
        onPress={press}
        onLongPress={isBulkActionMode ? undefined : () => onLongPressItem(listing)}
      >
        <CardSummary listing={listing} onOpen={isBulkActionMode ? undefined : press} />
      </Pressable>
      {isBulkActionMode ? (
        <>
          <Touchable
            role="checkbox"
            aria-checked={isSelected}
            aria-label={title}
            disabled={isDisabled}
            onPress={select}
            style={styles.tick}
          >
            <Icon
              iconName={isSelected ? 'checkbox_marked' : 'checkbox_blank_outline'}
              style={[styles.tickIcon, isSelected && styles.ticked]}
            />
          </Touchable>
          <CardPressGuard startsBlocked />
        </>
      ) : (
        <>
          <Impression listing={listing} movement={movement} />
          <CardButtons listing={listing} onAction={onAction} onMore={onLongPressItem} />
        </>
      )}
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginHorizontal: 16,
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.lightBorderColor,
    backgroundColor: Colors.white
  },
  marked: { borderColor: Colors.justExtendedBorderColor, boxShadow: `0 0 0 1px ${Colors.justExtendedBorderColor}` },
  selected: { borderColor: Colors.primaryBrandingColor, boxShadow: `0 0 0 1px ${Colors.primaryBrandingColor}` },
  disabled: { opacity: 0.4 },
  // Reserve space for this text, so that no button moves when the text appears.
  figure: { minHeight: 20 },
  tick: {
    position: 'absolute',
    top: 4,
    left: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center'
  },
  tickIcon: { fontSize: 24, borderRadius: 4, color: Colors.text02, backgroundColor: Colors.white },
  ticked: { color: Colors.primaryBrandingColor }
})
