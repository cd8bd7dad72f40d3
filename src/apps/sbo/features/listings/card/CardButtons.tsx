import { CardPressGuard } from '@vimble/front/CardPressGuard'
import { StyleSheet, View } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import { LEAD_MANAGEMENT } from '../../../base/navigation/screenNames'
import { useOpenTab } from '../../../base/navigation/useOpenTab'
import type { TextId } from '../../../base/texts/Texts'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import type { Listing } from '../../../stores/listings/Listing'
import { sheetActionsOf } from '../actions/actionTable'
import { type CardAction, cardActionsOf } from './cardActions'

const labels: Record<CardAction, TextId> = {
  duplicate: 'copy_listing',
  delete: 'button_title_delete',
  readvertise: 'common_readvertise',
  upgrade: 'common_upgrade',
  reactivate: 'reactivate'
}

const isSmall = (action: CardAction) => action === 'duplicate' || action === 'delete'

interface CardButtonsProps {
  listing: Listing
  onAction: (action: CardAction, listing: Listing) => void
  onMore: (listing: Listing) => void
}

/** Buttons for the main actions on a listing. */
export function CardButtons({ listing, onAction, onMore }: CardButtonsProps) {
  const actions = cardActionsOf(listing)
  const main = actions.filter(action => !isSmall(action))
  const openTab = useOpenTab()
  return (
    <>
      <View style={[styles.row, styles.small]}>
        {listing.status?.code === referenceData.statusCodes.draft ? null : (
          <Button
            title={translate('leads')}
            textStyle={styles.smallText}
            onPress={() => openTab(LEAD_MANAGEMENT, { listingId: listing.id })}
          />
        )}
        {actions.filter(isSmall).map(action => (
          <Button
            key={action}
            title={translate(labels[action])}
            textStyle={styles.smallText}
            onPress={() => onAction(action, listing)}
          />
        ))}
        {sheetActionsOf(listing, 'myListings').length > 0 ? (
          <Button
            aria-label={translate('more_actions')}
            iconStart="more"
            iconStyle={styles.more}
            onPress={() => onMore(listing)}
            style={styles.moreButton}
          />
        ) : null}
        <CardPressGuard startsBlocked />
      </View>
      {main.length > 0 ? (
        <View style={[styles.row, styles.main]}>
          {main.map(action => {
            const ActionButton = action === 'readvertise' ? Button.Outlined : Button.Contained
            return (
              <ActionButton
                key={action}
                title={translate(labels[action])}
                textStyle={styles.mainText}
                onPress={() => onAction(action, listing)}
                style={styles.mainButton}
              />
            )
          })}
          <CardPressGuard startsBlocked />
        </View>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Cancel out the buttons' own padding, so that their texts align with the edge of the photo.
  small: { marginTop: -4, marginBottom: -6, marginHorizontal: -8 },
  smallText: { ...Fonts.weight500_14, color: Colors.primaryBrandingColor },
  // Keep this button narrow, to leave space for the floating button that adds a listing.
  moreButton: { width: 40 },
  more: { fontSize: 20, color: Colors.primaryBrandingColor },
  main: { gap: 12, marginTop: 4 },
  mainText: Fonts.weight500_14,
  mainButton: { flex: 1, minHeight: 40, paddingHorizontal: 8 }
})
