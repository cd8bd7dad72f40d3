import type { Refusal } from '@core/payments/faults'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { SnackbarDuration } from '../../../base/constants/common'
import type { TextId } from '../../../base/texts/Texts'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { change } from '../../../stores/change'
import { connectionErrorText } from './connectionErrorText'
import { describeDeactivation, endedProducts, loadDeactivationInfo } from './deactivationInfo'
import type { ActionTarget, ActionTools } from './useActionTools'

/** Returns the actions that take a listing off the market or delete it. */
export function removalActions(tools: ActionTools, { listing, onRemoved, setListCardExpanded }: ActionTarget) {
  const { store, dialog, formatMessage, locale, navigation, showSnackbar } = tools
  const { appState, auth, listings, promotedListingService } = store
  const listingTitle = getListingTitle(listing, locale) ?? ''
  const showFailure = (fallback: TextId) => (description: string | undefined, code: Refusal['code']) => {
    const errorTextId = connectionErrorText(code)
    if (errorTextId) showSnackbar(formatMessage({ id: errorTextId }), SnackbarDuration.DurationToRead)
    else showSnackbar(description || formatMessage({ id: fallback }))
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
        showSnackbar(formatMessage({ id: 'listings.deactivated' }, { listingTitle }))
      },
      showFailure('common.unexpected_error')
    )

  const deactivateListing = async () => {
    // In Thailand, only ask for confirmation if paid ad products would end.
    if (COUNTRY === Countries.Th && endedProducts([listing], formatMessage).length === 0) return deactivate()
    const { signInCount } = auth
    const isInfoLoaded = await loadDeactivationInfo(store)
    if (signInCount !== auth.signInCount || !navigation.isFocused()) return
    const isPromoted = promotedListingService.isActivePromotedListing(listing.id)
    const titleId = isPromoted
      ? 'promote_listing.deactivate.confirmation.desc'
      : 'listings.deactivate_confirmation_title'
    confirm(
      'listing.card.deactivate.confirm',
      [
        formatMessage({ id: titleId }, { listingTitle }),
        ...describeDeactivation(store, [listing], isInfoLoaded, formatMessage)
      ],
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
        showSnackbar(formatMessage({ id: 'listings.deleted' }))
      },
      showFailure('listings.error.removed')
    )
    if (signInCount === auth.signInCount) change(appState, { isLoading: false })
  }

  const markListingAsSold = () =>
    void listings.markListingAsCompleted(
      { listing },
      () => {
        showSnackbar(formatMessage({ id: 'listings.marked_sold' }, { listingTitle }))
      },
      showFailure('common.unexpected_error')
    )

  return {
    deactivateListing,
    deleteListing,
    markListingAsSold,
    confirmDeletion: () =>
      confirm(
        'listings.confirm_delete_title',
        [
          formatMessage({ id: 'listings.confirm_delete' }, { listingTitle }),
          ...(listing.isSboCrossListed ? [formatMessage({ id: 'listings.confirm_delete_copy' })] : [])
        ],
        'common.delete',
        () => void deleteListing()
      ),
    confirmSale: () =>
      confirm(
        'listings.confirm_sold_title',
        [formatMessage({ id: 'listings.confirm_sold' }, { listingTitle }), ...endedProducts([listing], formatMessage)],
        'listings.mark_sold',
        markListingAsSold
      )
  }
}
