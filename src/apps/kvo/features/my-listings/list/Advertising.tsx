import { Platform, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Text } from '../../../kit/text/Text'
import { Colors, useTheme } from '../../../kit/theme'

const gradientCss = `linear-gradient(154.63deg, ${Colors.teal}, ${Colors.brandTeal})`
const gradient = (
  Platform.OS === 'web' ? { backgroundImage: gradientCss } : { experimental_backgroundImage: gradientCss }
) as ViewStyle

/** Banner between the listings that advertises the ad products. */
export function Advertising() {
  const { listingStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <View style={[styles.advertising, gradient]}>
      <IconDorvelle name={IconDorvelle.icons.Boost} color={Colors.white} />
      <View style={styles.engagementTexts}>
        <Text type={Text.types.BodyBold2} style={{ color: Colors.white }}>
          {formatMessage({ id: 'listings.advertising_title' })}
        </Text>
        <Text type={Text.types.Caption} style={{ color: Colors.white }}>
          {formatMessage({ id: 'listings.advertising_description' })}
        </Text>
      </View>
    </View>
  )
}
