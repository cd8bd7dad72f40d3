import { shareAddress } from '@platform/links/shareAddress'
import { View } from 'react-native'
import { listingShareUrl, livePreviewOf } from '../../../base/addresses/pageUrls'
import { SHARE } from '../../../base/analytics/listingEvents'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { TEXT_ENTRY, WEB_VIEW } from '../../../base/constants/screenNames'
import type { TextId } from '../../../base/texts/Texts'
import { Label } from '../../../kit/Label'
import type { MenuEntry } from '../../../kit/menu/MenuContent'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { changeErrorText } from '../../../stores/changeErrorText'
import { ListingAvailabilitySegmentTriggerLocation } from '../availability/getPayloadForListingTransparencyEvent'
import { Dot } from '../card/Dot'
import { AvailabilitySheet } from '../cardPieces'
import { selectMultiple } from '../selection/selection'
import { activationActions, activationTitle } from './activationActions'
import { editingActions } from './editingActions'
import { productActions } from './productActions'
import { removalActions } from './removalActions'
import { suggestionActions } from './suggestionActions'
import { type ActionTarget, type ActionTools, useActionTools } from './useActionTools'
import { withFreshListing } from './withFreshListing'

const maxNoteLength = 1000

/** Returns everything that an agent can do with a listing. */
export function actionsFor(tools: ActionTools, target: ActionTarget) {
  const { store, dialog, formatMessage, locale, navigation, analytics, showSnackbar, sheets } = tools
  const { listing, isExpanded = false } = target
  const { listings, features } = store
  const title = getListingTitle(listing, locale) ?? ''
  const editor = editingActions(tools, target)
  const products = productActions(tools, target)
  const publishing = activationActions(tools, target, editor, products.pressProduct)
  const removing = removalActions(tools, target)
  const suggesting = suggestionActions(tools, target, editor, products)

  const shareListing = () =>
    setTimeout(async () => {
      analytics.manageListingsAnalytics.sendAnalytics(SHARE)
      try {
        const outcome = await shareAddress({ url: `${listingShareUrl(locale)}/${listing.id}`, title })
        if (outcome === 'copied') showSnackbar(formatMessage({ id: 'listings.link_copied' }))
      } catch {
        // Ignore the error: the agent has closed the share sheet.
      }
    }, 50)

  const handleNoteOkPress = (note: string, screen?: { goBack(): void }) =>
    listings.addNote(
      { listingId: listing.id, note },
      () => screen?.goBack(),
      error =>
        dialog.show({
          title: formatMessage({ id: changeErrorText(error) }),
          buttons: [{ text: formatMessage({ id: 'common.ok' }) }]
        })
    )

  const writeNote = () =>
    withFreshListing(tools, listing, ({ notes }) =>
      navigation.navigate(TEXT_ENTRY, {
        value: notes ?? '',
        limit: maxNoteLength,
        headerTitle: formatMessage({ id: 'listing.note' }),
        placeholder: formatMessage({ id: 'listing.note_placeholder' }),
        onOkPress: handleNoteOkPress
      })
    )

  const openLivePreview = () =>
    navigation.navigate(WEB_VIEW, {
      uri: livePreviewOf(locale, listing.id),
      headerTitle: formatMessage({ id: 'listings.live_preview' })
    })

  const getMenuData = (): MenuEntry[] => {
    const entry = (id: string, text: TextId, onPress: () => unknown, more: Partial<MenuEntry> = {}) => [
      { id: `option-${id}`, title: formatMessage({ id: text }), onPress: () => void onPress(), ...more }
    ]
    const edit = entry('edit', 'common.edit', editor.editListing)
    const note = entry('note', 'listing.note', writeNote, {
      renderRightContent: () => (listing.notes ? <Dot /> : null)
    })
    const preview = entry('live-preview', 'listings.live_preview', openLivePreview)

    if (listing.statusCode !== ListingStatusCodes.Active) {
      return [
        ...edit,
        ...note,
        ...entry('activate', 'listings.activate', publishing.activateAdProduct, {
          title: activationTitle(listing, formatMessage)
        }),
        ...preview,
        ...entry('remove', 'common.removed', removing.confirmDeletion)
      ]
    }
    const openAvailability = () =>
      sheets.open(AvailabilitySheet, {
        listingId: listing.id,
        triggerLocation: ListingAvailabilitySegmentTriggerLocation.HamburgerMenu
      })
    const renderNewLabel = () => (
      // Without this view, the label would be aligned to the top of the row.
      <View style={{ marginLeft: 8 }}>
        <Label text={formatMessage({ id: 'common.new' })} type="primary" bg="red" />
      </View>
    )
    const canSelectMultiple = features.data['mobile-bulk-actions'] === true && !isExpanded
    return [
      ...edit,
      ...note,
      ...(COUNTRY === Countries.Th ? entry('mark-sold', 'listings.mark_sold', removing.confirmSale) : []),
      ...(COUNTRY !== Countries.Th
        ? entry('update-status', 'listings.update_status', openAvailability, { renderRightContent: renderNewLabel })
        : []),
      ...(canSelectMultiple
        ? entry('select-multiple', 'listings.select_multiple', () => selectMultiple(store, listing))
        : []),
      ...entry('share', 'listings.share', shareListing),
      ...preview,
      ...entry('deactivate', 'listings.deactivate', removing.deactivateListing)
    ]
  }

  return {
    ...editor,
    ...products,
    ...publishing,
    ...removing,
    ...suggesting,
    shareListing,
    handleNoteOkPress,
    getMenuData
  }
}

export type ListingActions = ReturnType<typeof actionsFor>

/**
 * Returns a function that creates a listing's actions. They keep running even if the card unmounts or the listing
 * leaves the list.
 */
export function useListingActions(): (target: ActionTarget) => ListingActions {
  const tools = useActionTools()
  return target => actionsFor(tools, target)
}
