import { bestEffort } from '@core/network/bestEffort'
import { NavigationContext } from '@react-navigation/native'
import { type ReactNode, useContext } from 'react'
import { COUNTRY, Countries } from '../../base/constants/build'
import { type AlertDialogContent, useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useLocalize } from '../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../base/formats/localeSingularOrMultiple'
import { numberWithCommas } from '../../base/formats/numbers'
import { useStore } from '../../stores/StoreProvider'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface Confirmation {
  /** Price of the action, in credits. */
  credits: number
  /** Title of the listing, for screens that show several listings. */
  listingTitle?: string
  onConfirm: () => void
}

/** Joins the listing's title and the price for the dialog's description. */
const withListingTitle = (listingTitle: string | undefined, price: string) =>
  [listingTitle, price].filter(Boolean).join('\n')

/** Asks the agent to confirm before credits are spent. */
function useConfirmation() {
  const { formatMessage } = useLocalize()
  const dialog = useAlertDialog()
  const { auth, balanceCredit } = useStore()
  const navigation = useContext(NavigationContext)
  /** Loads the balance, but waits at most a second. Resolves to false if the agent has since left the screen. */
  const loadBalance = async () => {
    const { signInCount } = auth
    await bestEffort(balanceCredit.getAvailableCredit(), 1000)
    return signInCount === auth.signInCount && navigation?.isFocused() !== false
  }
  const showConfirmation = (content: AlertDialogContent, onConfirm: () => void, onCancel?: () => void) =>
    dialog.show({
      ...content,
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }), onPress: onCancel },
        { text: formatMessage({ id: 'common.confirm' }), onPress: onConfirm }
      ]
    })
  return { showConfirmation, formatMessage, balanceCredit, loadBalance }
}

export function usePublishListingConfirmationAlert() {
  const { showConfirmation, formatMessage, balanceCredit, loadBalance } = useConfirmation()
  const show = async ({ credits, listingTitle, balance, onConfirm }: Confirmation & { balance?: number }) => {
    if (balance === undefined && balanceCredit.data === undefined && !(await loadBalance())) return
    const left = balance ?? balanceCredit.data
    const content = {
      title: formatMessage({ id: 'listings.confirm_publish_title' }),
      description: withListingTitle(
        listingTitle,
        formatMessage(
          { id: localeSingularOrMultiple('listings.confirm_publish_description', credits) },
          { amount: numberWithCommas(credits) }
        )
      ),
      subDescription:
        left === undefined
          ? undefined
          : formatMessage(
              { id: localeSingularOrMultiple('listings.confirm_publish_sub_description', left) },
              { balance: numberWithCommas(left) }
            )
    }
    showConfirmation(content, onConfirm)
  }
  return { show }
}

export function useReactivateListingConfirmationAlert() {
  const { showConfirmation, formatMessage } = useConfirmation()
  const show = ({ credits, listingTitle, onConfirm }: Confirmation) => {
    const id = localeSingularOrMultiple('listings.confirm_reactivate_description', credits)
    const title = formatMessage({ id: 'listings.confirm_reactivate_title' })
    const price = formatMessage({ id }, { amount: numberWithCommas(credits) })
    showConfirmation({ title, description: withListingTitle(listingTitle, price) }, onConfirm)
  }
  return { show }
}

const repostTexts = {
  title: 'ad_product.confirm_repost',
  description: 'ad_product.repost_description',
  balance: 'ad_product.repost_sub_description'
} as const

const paidRepostTexts = {
  title: 'ad_product.confirm_paid_repost',
  description: 'ad_product.paid_repost_description',
  balance: 'ad_product.paid_repost_sub_description'
} as const

interface RepostConfirmation extends Confirmation {
  onCancel?: () => void
  /** Content shown before the price. */
  extraData?: ReactNode
}

export function useRepostListingConfirmationAlert() {
  const { showConfirmation, formatMessage, balanceCredit, loadBalance } = useConfirmation()
  const { alert } = useTheme()
  const show = async ({ credits, listingTitle, onConfirm, onCancel, extraData }: RepostConfirmation) => {
    const isThai = COUNTRY === Countries.Th
    const isFree = isThai && credits === 0
    if (!isFree && balanceCredit.data === undefined && !(await loadBalance())) return
    const balance = isFree ? undefined : balanceCredit.data
    const texts = isThai && credits > 0 ? paidRepostTexts : repostTexts
    const price = withListingTitle(
      listingTitle,
      formatMessage({ id: texts.description }, { amount: numberWithCommas(credits) })
    )
    const content = {
      title: formatMessage({ id: texts.title }),
      description: extraData
        ? () => (
            <>
              {extraData}
              <Text type={Text.types.BodyRegular2} style={alert.description}>
                {price}
              </Text>
            </>
          )
        : price,
      subDescription: balance ? formatMessage({ id: texts.balance }, { amount: numberWithCommas(balance) }) : undefined
    }
    showConfirmation(content, onConfirm, onCancel)
  }
  return { show }
}
