import { injectViewId } from '@platform/react/injectViewId'
import { useState } from 'react'
import { View } from 'react-native'
import { whatisAutoBoostUrl } from '../../base/addresses/pageUrls'
import { AD_PRODUCT_DEFAULT_TIME } from '../../base/constants/adProducts'
import { WEB_VIEW } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { AutomateBoostSVG } from '../icons/AutomateBoostSVG'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface AutomateBoostBookingProps {
  id?: string
  isActive?: boolean
  navigation: { navigate: (screen: typeof WEB_VIEW, params: { uri?: string; headerTitle: string }) => void }
}

/** Card that explains automatic boost booking. */
export function AutomateBoostBooking({ id, isActive = false, navigation }: AutomateBoostBookingProps) {
  const { automateBoostBookingStyle: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const [uri] = useState(() => whatisAutoBoostUrl(locale))
  if (isActive) return null
  const headerTitle = formatMessage({ id: 'ad_product.boost-v2.help.title' })
  return (
    <View {...injectViewId(id)} style={styles.container}>
      <View style={styles.image}>
        <AutomateBoostSVG width="100%" height="100%" />
      </View>
      <View style={styles.textContainer}>
        <Text type={Text.types.BodyBold2}>{formatMessage({ id: 'ad_product_detail.title' })}</Text>
        <Text type={Text.types.BodyRegular3}>
          {formatMessage({ id: 'ad_product_detail.detail' }, { value: AD_PRODUCT_DEFAULT_TIME })}
        </Text>
        <Touchable
          role="button"
          hitSlop={10}
          style={styles.link}
          onPress={() => navigation.navigate(WEB_VIEW, { uri, headerTitle })}
        >
          <Text type={Text.types.Button} style={styles.linkText}>
            {formatMessage({ id: 'common.learn.more' })}
          </Text>
          <IconDorvelle name={IconDorvelle.icons.ChevronRight} style={styles.linkIcon} />
        </Touchable>
      </View>
    </View>
  )
}
