import { FooterPressGuard } from '@core/navigation/FooterPressGuard'
import { injectViewId } from '@platform/react/injectViewId'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Button } from '../../../kit/button/Button'
import { ButtonSize, ButtonType } from '../../../kit/button/ButtonType'
import { useTheme } from '../../../kit/theme'

export interface FooterProps {
  id: string
  leftButtonTitle?: string
  leftButtonOnPress?: () => void
  rightButtonTitle?: string
  rightButtonOnPress?: () => void
  isRightButtonDisabled?: boolean
  style?: StyleProp<ViewStyle>
}

export function Footer({
  id,
  leftButtonTitle = '',
  leftButtonOnPress,
  rightButtonTitle = '',
  rightButtonOnPress,
  isRightButtonDisabled = false,
  style
}: FooterProps) {
  const { editListingFooter: styles } = useTheme()
  return (
    <View {...injectViewId(id)} style={[styles.container, style]}>
      <Button
        id="footer-left-button"
        size={ButtonSize.Large}
        type={ButtonType.BorderedBasic}
        title={{ name: leftButtonTitle }}
        style={styles.button}
        onPress={leftButtonOnPress}
      />
      <Button
        id="footer-right-button"
        size={ButtonSize.Large}
        title={{ name: rightButtonTitle }}
        disabled={isRightButtonDisabled}
        style={styles.button}
        onPress={rightButtonOnPress}
      />
      <FooterPressGuard />
    </View>
  )
}
