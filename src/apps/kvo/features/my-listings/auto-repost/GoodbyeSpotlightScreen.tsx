import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { spotlightLearnMoreUrl } from '../../../base/addresses/pageUrls'
import { WEB_VIEW } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Button } from '../../../kit/button/Button'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

export const CLOSE_ICON_HIT_SLOP = { top: 8, right: 8, bottom: 8, left: 8 }

const id = 'goodbye-spotlight'

/** Announces that the spotlight, an ad product, is no longer sold. */
export function GoodbyeSpotlightScreen() {
  const navigation = useNavigation<ScreenNavigation>()
  const { goodbyeSpotlight: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const uri = spotlightLearnMoreUrl(locale)
  const learnMore = () =>
    uri &&
    navigation.navigate(WEB_VIEW, { uri, headerTitle: formatMessage({ id: 'goodbye_spotlight.web_header_title' }) })
  return (
    <View style={styles.container}>
      <View {...injectViewId(`${id}-container`)} style={styles.card}>
        <View style={styles.header}>
          <Text id={`${id}-title`} role="heading" type={Text.types.SubHeading} style={styles.title}>
            {formatMessage({ id: 'goodbye_spotlight.title' })}
          </Text>
          <Touchable
            id={`${id}-close-cta`}
            accessibilityLabel={formatMessage({ id: 'common.close' })}
            hitSlop={CLOSE_ICON_HIT_SLOP}
            onPress={() => navigation.canGoBack() && navigation.goBack()}
          >
            <IconDorvelle name={IconDorvelle.icons.Close} style={styles.close} />
          </Touchable>
        </View>
        <Text id={`${id}-description`} type={Text.types.BodyRegular2}>
          {formatMessage({ id: 'goodbye_spotlight.description' })}
        </Text>
        <Text id={`${id}-sub-description`} type={Text.types.BodyRegular2}>
          {formatMessage({ id: 'goodbye_spotlight.sub_description' })}
        </Text>
        {uri && (
          <Button
            id={`${id}-learn-more-cta`}
            type={Button.types.Bordered}
            title={{ name: formatMessage({ id: 'goodbye_spotlight.button_title' }) }}
            style={styles.button}
            onPress={learnMore}
          />
        )}
      </View>
    </View>
  )
}
