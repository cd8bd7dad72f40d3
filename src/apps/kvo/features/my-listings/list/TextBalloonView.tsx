import { withCloseGuard } from '@vimble/front/closeGuard'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { orangeTextBalloon, tealTextBalloon, whiteTextBalloon } from '../../../kit/images/notices'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { Colors, useTheme } from '../../../kit/theme'
import { TextBalloonType } from '../../../stores/ad-products/helpMessages'

interface TextBalloonViewProps {
  title: string
  description: string
  onCloseButtonPress: () => void
  balloonStyle?: TextBalloonType
}

const pictures = {
  [TextBalloonType.Orange]: orangeTextBalloon,
  [TextBalloonType.Teal]: tealTextBalloon,
  [TextBalloonType.White]: whiteTextBalloon
}

/** Speech balloon that explains why the list shows these listings, with a button to close it. */
export function TextBalloonView({
  title,
  description,
  onCloseButtonPress,
  balloonStyle = TextBalloonType.White
}: TextBalloonViewProps) {
  const { listingStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const picture = pictures[balloonStyle] ?? whiteTextBalloon
  const color = picture === whiteTextBalloon ? Colors.black : Colors.white
  return (
    <View style={styles.balloon}>
      <Image source={picture} contentFit="fill" style={StyleSheet.absoluteFill} />
      <View style={styles.balloonTexts}>
        <Text type={Text.types.BodyBold2} style={{ color }}>
          {title}
        </Text>
        <Text type={Text.types.Caption} style={{ color }}>
          {description}
        </Text>
      </View>
      <Touchable
        id="text-balloon-close"
        accessibilityLabel={formatMessage({ id: 'common.close' })}
        hitSlop={12}
        onPress={withCloseGuard(onCloseButtonPress)}
      >
        <IconDorvelle name={IconDorvelle.icons.Close} style={[styles.balloonClose, { color }]} />
      </Touchable>
    </View>
  )
}
