import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'

interface HeaderProps {
  title: TextId
  /** Shows the state of the last order of ad credits beside the title. */
  displayTag?: boolean
}

/** Title of a section in the account settings. */
export const Header = observer(({ title, displayTag = false }: HeaderProps) => {
  const { inAppPurchase } = useStore()
  const { itemMenu } = useTheme()
  const { formatMessage } = useLocalize()
  const tag = inAppPurchase.paymentNotificationError ? 'common.error' : 'ad_credit.pending'
  return (
    <View style={styles.header}>
      <Text role="heading" type={Text.types.SubHeading}>
        {formatMessage({ id: title })}
      </Text>
      {displayTag && (
        <View style={itemMenu.tagContainer}>
          <Text id="account-settings-order-tag" type={Text.types.Tag} style={itemMenu.tagText}>
            {formatMessage({ id: tag })}
          </Text>
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    paddingTop: 24,
    paddingHorizontal: 16
  }
})
