import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Button } from '../../kit/button/Button'
import { VimbleNotificationAlert } from '../../kit/notification-alert/VimbleNotificationAlert'
import { useTheme } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'

/** Alert with the state of the last order of ad credits. */
export const OrderNotice = observer(() => {
  const { inAppPurchase } = useStore()
  const { buyAdCredits: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { adCreditOrder, isRefunded, paymentNotificationError, paymentNotificationFailure } = inAppPurchase
  const invoiceId = adCreditOrder?.invoiceId ?? '-'
  if (paymentNotificationError) {
    return (
      <VimbleNotificationAlert
        type="error"
        title={formatMessage({ id: 'ad_credit.transaction.error.title' })}
        caption={formatMessage(
          { id: `ad_credit.transaction.error.${isRefunded ? 'paid_back' : 'desc'}` },
          { invoiceId }
        )}
        numberOfLinesCaption={6}
        style={styles.notice}
      />
    )
  }
  if (paymentNotificationFailure) {
    return (
      <View style={styles.pending}>
        <VimbleNotificationAlert
          type="warning"
          title={formatMessage({ id: 'ad_credit.order_processing' })}
          caption={formatMessage({ id: 'ad_credit.check_again_later' }, { invoiceId })}
          numberOfLinesCaption={4}
          style={styles.notice}
        />
        <Button
          id="ad-credit-check-order"
          type={Button.types.Bordered}
          title={{ name: formatMessage({ id: 'common.refresh' }) }}
          withThrottle
          onPress={() => void inAppPurchase.deliverUnfinished()}
        />
      </View>
    )
  }
  if (adCreditOrder?.status !== 'COMPLETED') return null
  return (
    <VimbleNotificationAlert
      type="success"
      title={formatMessage({ id: 'buy_ad_credits.bought' })}
      caption={formatMessage({ id: 'buy_ad_credits.invoice' }, { invoiceId })}
      style={styles.notice}
    />
  )
})
