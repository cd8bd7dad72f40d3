import { shareAddress } from '@platform/shareAddress'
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
import { activation, activationTitle } from './activation'
import { editing } from './editing'
import { productActions } from './products'
import { readAnew } from './readAnew'
import { removal } from './removal'
import { suggestionActions } from './suggestions'
import { type ActionTarget, type ActionTools, useActionTools } from './useActionTools'

const noteLimit = 1000

/** Returns everything that an agent can do with a listing. */
export function actionsFor(tools: ActionTools, acted: ActionTarget) {
  const { store, dialog, formatMessage, locale, navigation, analytics, say, sheets } = tools
  const { listing, isExpanded = false } = acted
  const { listings, features } = store
  const title = getListingTitle(listing, locale) ?? ''
  const editor = editing(tools, acted)
  const products = productActions(tools, acted)
  const publishing = activation(tools, acted, editor, products.pressProduct)
  const removing = removal(tools, acted)
  const suggesting = suggestionActions(tools, acted, editor, products)

  const shareListing = () =>
    setTimeout(async () => {
      analytics.manageListingsAnalytics.sendAnalytics(SHARE)
      try {
        const outcome = await shareAddress({ url: `${listingShareUrl(locale)}/${listing.id}`, title })
        if (outcome === 'copied') say(formatMessage({ id: 'listings.link_copied' }))
      } catch {
        // The agent has closed the share sheet.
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
    readAnew(tools, listing, ({ notes }) =>
      navigation.navigate(TEXT_ENTRY, {
        value: notes ?? '',
        limit: noteLimit,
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
        ...entry('remove', 'common.removed', removing.askToDelete)
      ]
    }
    const openAvailability = () =>
      sheets.open(AvailabilitySheet, {
        listingId: listing.id,
        triggerLocation: ListingAvailabilitySegmentTriggerLocation.HamburgerMenu
      })
    const renderNew = () => (
      // Without the view, the label would be at the top of its row.
      <View style={{ marginLeft: 8 }}>
        <Label text={formatMessage({ id: 'common.new' })} type="primary" bg="red" />
      </View>
    )
    const canSelectMultiple = features.data['mobile-bulk-actions'] === true && !isExpanded
    return [
      ...edit,
      ...note,
      ...(COUNTRY === Countries.Th ? entry('mark-sold', 'listings.mark_sold', removing.askToMarkAsSold) : []),
      ...(COUNTRY !== Countries.Th
        ? entry('update-status', 'listings.update_status', openAvailability, { renderRightContent: renderNew })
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

/** Returns a function that creates a listing's actions. They go on even if the card or the listing leaves the list. */
export function useListingActions(): (acted: ActionTarget) => ListingActions {
  const tools = useActionTools()
  return acted => actionsFor(tools, acted)
}
