import type { Refusal } from '@core/payments/faults'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { SnackbarDuration } from '../../../base/constants/common'
import type { TextId } from '../../../base/texts/Texts'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { change } from '../../../stores/change'
import { faultText } from './faultText'
import { consequencesOf, endedProducts, readConsequences } from './takenDown'
import type { ActionTarget, ActionTools } from './useActionTools'

/** Actions that take a listing off the market, or delete it. */
export function removal(tools: ActionTools, { listing, onRemoved, setListCardExpanded }: ActionTarget) {
  const { store, dialog, formatMessage, locale, navigation, say } = tools
  const { appState, auth, listings, promotedListingService } = store
  const listingTitle = getListingTitle(listing, locale) ?? ''
  const fail = (otherwise: TextId) => (description: string | undefined, code: Refusal['code']) => {
    const fault = faultText(code)
    if (fault) say(formatMessage({ id: fault }), SnackbarDuration.DurationToRead)
    else say(description || formatMessage({ id: otherwise }))
  }

  const confirm = (title: TextId, description: string[], action: TextId, onPress: () => void) =>
    dialog.show({
      title: formatMessage({ id: title }),
      description: description.join(' '),
      buttons: [
        { text: formatMessage({ id: 'listing.card.deactivate.cancel' }) },
        { text: formatMessage({ id: action }), onPress }
      ],
      configs: { buttons: { isNotUppercase: true } }
    })

  const deactivate = () =>
    void listings.deactivateListing(
      { listing },
      () => {
        setListCardExpanded?.(false)
        onRemoved?.()
        say(formatMessage({ id: 'listings.deactivated' }, { listingTitle }))
      },
      fail('common.unexpected_error')
    )

  const deactivateListing = async () => {
    // In Thailand, only ask if running products would end.
    if (COUNTRY === Countries.Th && endedProducts([listing], formatMessage).length === 0) return deactivate()
    const { signInCount } = auth
    const isKnown = await readConsequences(store)
    if (signInCount !== auth.signInCount || !navigation.isFocused()) return
    const isPromoted = promotedListingService.isActivePromotedListing(listing.id)
    const opening = isPromoted
      ? 'promote_listing.deactivate.confirmation.desc'
      : 'listings.deactivate_confirmation_title'
    confirm(
      'listing.card.deactivate.confirm',
      [formatMessage({ id: opening }, { listingTitle }), ...consequencesOf(store, [listing], isKnown, formatMessage)],
      'listings.deactivate',
      deactivate
    )
  }

  const deleteListing = async () => {
    const { signInCount } = auth
    // Block the app, because deleting the listing a second time would show an error.
    change(appState, { isLoading: true })
    await listings.deleteListing(
      listing,
      () => {
        setListCardExpanded?.(false)
        onRemoved?.()
        say(formatMessage({ id: 'listings.deleted' }))
      },
      fail('listings.error.removed')
    )
    if (signInCount === auth.signInCount) change(appState, { isLoading: false })
  }

  const markListingAsSold = () =>
    void listings.markListingAsCompleted(
      { listing },
      () => {
        say(formatMessage({ id: 'listings.marked_sold' }, { listingTitle }))
      },
      fail('common.unexpected_error')
    )

  return {
    deactivateListing,
    deleteListing,
    markListingAsSold,
    askToDelete: () =>
      confirm(
        'listings.confirm_delete_title',
        [
          formatMessage({ id: 'listings.confirm_delete' }, { listingTitle }),
          ...(listing.isSboCrossListed ? [formatMessage({ id: 'listings.confirm_delete_copy' })] : [])
        ],
        'common.delete',
        () => void deleteListing()
      ),
    askToMarkAsSold: () =>
      confirm(
        'listings.confirm_sold_title',
        [formatMessage({ id: 'listings.confirm_sold' }, { listingTitle }), ...endedProducts([listing], formatMessage)],
        'listings.mark_sold',
        markListingAsSold
      )
  }
}
