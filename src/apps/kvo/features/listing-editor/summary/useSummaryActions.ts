import { bestEffort } from '@core/network/bestEffort'
import { useNavigation } from '@react-navigation/native'
import { ProductTypes } from '../../../base/constants/adProducts'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { NOOP, SnackbarDuration } from '../../../base/constants/common'
import { MY_LISTING_ISSUE_CODE } from '../../../base/constants/listings'
import { EDIT_LISTING_MEDIA } from '../../../base/constants/screenNames'
import { useAlertDialog } from '../../../base/contexts/useAlertDialog'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import {
  usePublishListingConfirmationAlert,
  useReactivateListingConfirmationAlert,
  useRepostListingConfirmationAlert
} from '../../../kit/listing-actions/confirmations'
import { useAdProductsOptions } from '../../../kit/listing-actions/useAdProductsOptions'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { originOf } from '../../../stores/credits/originOf'
import { useStore } from '../../../stores/StoreProvider'
import { Screen } from '../model/Screen'
import { routeOf } from '../stack/steps'
import { useSaveWithCopy } from '../stack/useSaveWithCopy'
import { useSboPrice } from './cross-listing/useGetSboListingPrice'
import type { QualityCriterion } from './quality/idealQualityScore'
import { type Order, useActivation } from './useActivation'
import { useLeaveEditor } from './useLeaveEditor'
import { useManagedListing } from './useManagedListing'
import { useSaveFirst } from './useSaveFirst'

const isThai = COUNTRY === Countries.Th
const stepsOf: Partial<Record<string, Screen>> = {
  detail: Screen.UnitDetails,
  media: Screen.Media,
  location: Screen.Location
}

/** Action of the summary's main button. */
export const SummaryAction = { Save: 'save', Repost: 'repost', Publish: 'publish', Reactivate: 'reactivate' } as const
export type SummaryAction = (typeof SummaryAction)[keyof typeof SummaryAction]

export function useSummaryActions() {
  const store = useStore()
  const { balanceCredit, editListing: editor, listings } = store
  const step = editor.getScreen(Screen.Summary)
  const { session } = editor
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const dialog = useAlertDialog()
  const showSnackbar = useShowSnackbar()
  const publishConfirmation = usePublishListingConfirmationAlert()
  const reactivateConfirmation = useReactivateListingConfirmationAlert()
  const repostConfirmation = useRepostListingConfirmationAlert()
  const { repost } = useAdProductsOptions()
  const { saveEverywhere } = useSaveWithCopy()
  const saveFirst = useSaveFirst()
  const { loadCard } = useManagedListing()
  const readSboPrice = useSboPrice()
  const { activateAction } = useActivation()
  const leave = useLeaveEditor()

  const isDraft = editor.isListingDraft
  const isPast = editor.isListingPasting
  const isReactivatedByRepost = COUNTRY === Countries.My && isPast
  const canOnlySave =
    isThai && session.params.canBeExtended === false && Boolean(session.params.listing) && editor.isListingActive

  const actionOf = (): SummaryAction => {
    if (canOnlySave) return SummaryAction.Save
    if (editor.isListingActive || isReactivatedByRepost) return SummaryAction.Repost
    return isDraft ? SummaryAction.Publish : SummaryAction.Reactivate
  }
  const action = actionOf()
  const { Activate, Repost } = ProductTypes
  const priceOf = {
    [SummaryAction.Save]: 0,
    [SummaryAction.Repost]: step.changes[Repost]?.value,
    [SummaryAction.Publish]: step.changes[Activate] && step.total,
    [SummaryAction.Reactivate]: step.changes[Activate] && step.total
  }

  const showRequiredMissingPhotosAlert = () =>
    dialog.show({
      title: formatMessage({ id: 'listings.issues_to_fix.unit_photos.title' }),
      description: formatMessage({ id: 'listings.issues_to_fix.unit_photos.body' }),
      buttons: [
        {
          text: formatMessage({ id: 'listings.issues_to_fix.unit_photos.edit_summary_screen.btn_text' }),
          onPress: () => navigation.navigate(EDIT_LISTING_MEDIA)
        },
        { text: formatMessage({ id: 'common.cancel' }) }
      ],
      configs: { buttons: { isNotUppercase: true, isReverse: true } }
    })

  const isOnlyMissingRequiredPhotosInListing = async (id: number | string): Promise<boolean> => {
    const answer = await listings.fetchListingIssue(id)
    const issues = (answer && !Array.isArray(answer) && answer[id]) || []
    return issues.length > 0 && issues.every(({ code }) => code === MY_LISTING_ISSUE_CODE.COVER_PHOTO)
  }

  const handleConfirmRepost = async ({ card, changes }: Order): Promise<void> => {
    const charge = changes[Repost]?.value ?? 0
    const origin = originOf('editor', listings.isDisplayedListingFromNotification)
    await repost({ listing: card, charge, origin }, isReactivatedByRepost, () => leave.back())
  }

  const post = async (order: Order): Promise<unknown> => {
    const pay = async (work: (order: Order) => Promise<void>) => {
      await work(order)
      // Reload the price, because a change of price may have made the action fail.
      if (!session.isClosed && !session.canDiscardChanges) await loadCard()
    }
    const runExclusively = (work: (order: Order) => Promise<void>) => () => void step.runExclusively(() => pay(work))
    const credits = priceOf[action] ?? 0
    if (action === SummaryAction.Repost) {
      if (!isThai) return pay(handleConfirmRepost)
      return repostConfirmation.show({ credits, onConfirm: runExclusively(handleConfirmRepost) })
    }
    const onConfirm = runExclusively(activateAction)
    if (!isThai || credits === 0) return pay(activateAction)
    if (isDraft) return publishConfirmation.show({ credits, balance: balanceCredit.data, onConfirm })
    // The price includes the extras.
    return reactivateConfirmation.show({ credits, onConfirm })
  }

  const handlePress = () => {
    const { card, changes, postOnSbo, sboCreditPrice } = step
    if (canOnlySave) return saveEverywhere()
    if (!card) return
    const { id } = card
    saveFirst(async () => {
      // If the listing's status has changed elsewhere, stop, and load the action and price for the new status.
      if (editor.originalListing.statusCode !== card.statusCode) return loadCard()
      const lacksPhotos = await editor.withLoader(bestEffort(isOnlyMissingRequiredPhotosInListing(id)))
      if (session.isClosed) return
      if (lacksPhotos) return showRequiredMissingPhotosAlert()
      const isSamePrice = !postOnSbo || (await editor.withLoader(readSboPrice(id).catch(NOOP))) === sboCreditPrice
      if (session.isClosed) return
      if (isSamePrice) return post({ card, changes, postOnSbo })
      step.handleEnablePostOnSbo(false)
      showSnackbar(formatMessage({ id: 'edit_listings.sbo_price_changed' }), SnackbarDuration.DurationToRead)
      await loadCard()
    })
  }

  const handleImproveQuality = ({ step: name }: Pick<QualityCriterion, 'step'>) => {
    const screen = stepsOf[name]
    if (screen) navigation.navigate(routeOf[screen])
  }

  return { action, price: priceOf[action], handlePress, handleImproveQuality }
}
