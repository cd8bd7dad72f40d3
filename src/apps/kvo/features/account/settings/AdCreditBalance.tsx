import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { ItemMenu } from '../../../kit/choice/ItemMenu'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Line } from '../../../kit/Line'
import { MessageBox } from '../../../kit/message/MessageBox'
import { Colors } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { Header } from './Header'

interface AdCreditBalanceProps {
  balanceCredit: string
  /** Whether the agent can buy more credits in the app. */
  showTopUpNow: boolean
  onPress: () => void
}

const { AdCredits, Close, Warning1 } = IconDorvelle.icons
const processing = {
  textColor: Colors.purpleDark,
  box: { backgroundColor: Colors.purpleLightest, borderColor: Colors.purpleLighter }
}
const failed = {
  textColor: Colors.orangeDark,
  box: { backgroundColor: Colors.seashellPeach, borderColor: Colors.romantic }
}

/** Balance of ad credits, with the state of the last order. */
export const AdCreditBalance = observer(({ balanceCredit, showTopUpNow, onPress }: AdCreditBalanceProps) => {
  const { inAppPurchase } = useStore()
  const { formatMessage } = useLocalize()
  const { adCreditOrder, paymentNotificationError: hasFailed, paymentNotificationFailure: isProcessing } = inAppPurchase
  const hasOrderState = hasFailed || isProcessing
  const failureText = inAppPurchase.isRefunded
    ? 'ad_credit.transaction.error.paid_back'
    : 'ad_credit.transaction.error.desc'
  const { textColor, box } = hasFailed ? failed : processing
  const color = { color: textColor }
  const invoiceId = adCreditOrder?.invoiceId ? `${adCreditOrder.invoiceId}.` : '-'
  return (
    <>
      <Line />
      <Header title="accountsettings.ad_credit_balance" displayTag={hasOrderState} />
      <ItemMenu
        id="account-settings-ad-credits"
        iconName={AdCredits}
        title={formatMessage({ id: 'accountsettings.ad_credits' }, { credit: balanceCredit })}
        disabled={!showTopUpNow}
        showNextIndicator
        subDescription={hasOrderState ? '' : formatMessage({ id: 'accountsettings.top_up_now' })}
        subDescriptionStyle={{ color: Colors.cinnabar }}
        onPress={onPress}
      />
      {hasOrderState && (
        <MessageBox
          testId="in-app-purchase-processing"
          iconName={Warning1}
          iconStyle={color}
          title={formatMessage({ id: hasFailed ? 'ad_credit.transaction.error.title' : 'ad_credit.order_processing' })}
          titleStyles={color}
          description={formatMessage({ id: hasFailed ? failureText : 'ad_credit.check_again_later' }, { invoiceId })}
          descStyles={color}
          style={[{ borderWidth: 1, marginHorizontal: 16, marginBottom: 16 }, box]}
          rightIconName={hasFailed ? Close : undefined}
          rightIconStyle={color}
          rightIconAction={inAppPurchase.clear}
        />
      )}
    </>
  )
})
