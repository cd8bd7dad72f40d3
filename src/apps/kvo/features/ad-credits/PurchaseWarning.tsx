import { openExternally } from '@platform/links/outsideLinks'
import { View } from 'react-native'
import { contactAccountManagerUrl } from '../../base/addresses/pageUrls'
import { useLocalize } from '../../base/contexts/useLocalize'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { Text } from '../../kit/text/Text'
import { Colors, useTheme } from '../../kit/theme'

/** Says that app stores sell one pack at a time, and links to the account manager for more. */
export default function PurchaseWarning() {
  const { purchaseWarning: styles, buyAdCredits } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const uri = contactAccountManagerUrl(locale)
  return (
    <View style={[styles.container, styles.row]}>
      <IconDorvelle name={IconDorvelle.icons.WarningOutlined} style={[styles.icon, { color: Colors.darkGold }]} />
      <Text type={Text.types.BodyRegular3} style={buyAdCredits.texts}>
        <Text type={Text.types.BodyBold2}>{formatMessage({ id: 'purchase-limit-title' })}</Text>{' '}
        {formatMessage({ id: 'purchase-limit-description' })}{' '}
        {uri ? (
          <Text
            id="purchase-limit-contact"
            role="link"
            type={Text.types.BodyRegular3}
            style={{ color: Colors.orangeDark }}
            onPress={() => void openExternally(uri)}
          >
            {formatMessage({ id: 'purchase-limit-contact' })}
          </Text>
        ) : null}
      </Text>
    </View>
  )
}
