import type { View } from 'react-native'
import { AD_PRODUCTS_CONFIG, type ProductKey, ProductKeys } from '../../../base/constants/adProducts'
import { COUNTRY, Countries, selectByMarket } from '../../../base/constants/build'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useRepostListingConfirmationAlert } from '../../../kit/listing-actions/confirmations'
import { useAdProductsOptions } from '../../../kit/listing-actions/useAdProductsOptions'
import type { MenuEntry } from '../../../kit/menu/MenuContent'
import { useMenu } from '../../../kit/menu/useMenu'
import { getSummaryProductCharge } from '../../../stores/ad-products/charges'
import { getIsProductDisabled, getProductByKey } from '../../../stores/ad-products/products'
import { getIsSpotlightProductHidden } from '../../../stores/ad-products/spotlight'
import { originOf } from '../../../stores/credits/originOf'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { useListingActions } from '../../my-listings/offers'
import { useConfirmDismiss } from '../stack/useConfirmDismiss'
import { useLeaveEditor } from './useLeaveEditor'
import { useManagedListing } from './useManagedListing'
import { useSaveFirst } from './useSaveFirst'

const { Activate, Boost, Repost, Spotlight } = ProductKeys
const keys = Object.keys(selectByMarket(AD_PRODUCTS_CONFIG)) as ProductKey[]

/** The summary's actions apart from editing and activating, such as reposting or deleting the listing. */
export function useSummaryListing() {
  const { editListing, features, listings } = useStore()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const menu = useMenu()
  const leave = useLeaveEditor()
  const { confirm } = useConfirmDismiss()
  const saveFirst = useSaveFirst()
  const actionsFor = useListingActions()
  const confirmation = useRepostListingConfirmationAlert()
  const { repost } = useAdProductsOptions()
  const { loadCard } = useManagedListing()

  /** Actions of the listing's card. Those that remove the listing close the editor. */
  const actionsOf = (listing: Listing) => actionsFor({ listing, onRemoved: leave.toListings })

  const confirmRepost = (listing: Listing) => {
    const product = getProductByKey(Repost, listing)
    if (!product) return snackbar.show({ message: formatMessage({ id: 'common.unexpected_error' }) })
    const charge = getSummaryProductCharge(product, listing.charges)
    const origin = originOf('editor', listings.isDisplayedListingFromNotification)
    const pay = async () => {
      await repost({ listing, charge, origin })
      // Reload after a failure, too, because the price may have changed.
      await loadCard()
    }
    return confirmation.show({ credits: charge, onConfirm: () => saveFirst(pay) })
  }

  const getSummaryOptions = (listing: Listing): MenuEntry[] => {
    const actions = actionsOf(listing)
    const deactivate = () =>
      confirm(() => {
        // The agent may still cancel the deactivation, so the editor must ask again before it discards changes.
        editListing.session.canDiscardChanges = false
        actions.deactivateListing()
      })
    const optionOf = (key: ProductKey): MenuEntry | undefined => {
      const product = getProductByKey(key, listing)
      if (key === Activate) {
        return {
          id: 'deactivate',
          title: formatMessage({ id: 'listings.deactivate' }),
          onPress: deactivate
        }
      }
      if (product?.isDisabled) return undefined
      if (key === Repost && COUNTRY !== Countries.Th) {
        const onPress = () => void confirmRepost(listing)
        return { id: 'repost', title: formatMessage({ id: 'ad_product.repost' }), onPress }
      }
      if (!product) return undefined
      // Ask before unsaved changes are lost, because the product's screen replaces the editor.
      const onPress = () => confirm(() => actions.pressProduct(product))
      if (key === Boost) return { id: 'boost', title: formatMessage({ id: 'ad_product.boost' }), onPress }
      if (key === Spotlight && !getIsSpotlightProductHidden(features.data, listing)) {
        const disabled = getIsProductDisabled(product, listing, features.data)
        return { id: 'spotlight', title: formatMessage({ id: 'ad_product.spotlight' }), disabled, onPress }
      }
      return undefined
    }
    return keys.flatMap(key => optionOf(key) ?? [])
  }

  return {
    getSummaryOptions,
    confirmRepost,
    menuMoreOptions: (from: View | null, listing: Listing) => menu.show({ items: getSummaryOptions(listing), from }),
    trash: (listing: Listing) => actionsOf(listing).confirmDeletion()
  }
}
