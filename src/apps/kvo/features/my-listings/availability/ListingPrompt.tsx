import { injectViewId } from '@platform/react/injectViewId'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { ArrowRight } from '../../../kit/icons/ArrowRight'
import { SystemInfo } from '../../../kit/icons/SystemInfo'
import { SystemWarning } from '../../../kit/icons/SystemWarning'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { Colors, useTheme } from '../../../kit/theme'
import { VariantType } from './prompts'

interface ListingPromptProps {
  testId?: string
  variant: VariantType
  text: string
  subText?: string
  /** Without a handler, the banner can't be pressed. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A coloured banner with a message about a listing. */
export function ListingPrompt({
  testId = 'listing-prompt',
  variant,
  text,
  subText,
  onPress,
  style
}: ListingPromptProps) {
  const { listingPrompt: styles } = useTheme()
  const isError = variant === VariantType.Error
  const Icon = isError ? SystemWarning : SystemInfo
  const content = (
    <>
      <View style={styles.row}>
        <View {...injectViewId(`${testId}-${variant}-icon`)}>
          <Icon width={20} height={20} fill={isError ? Colors.red : Colors.teal} />
        </View>
        <Text type={Text.types.BodyBold3} style={styles.text}>
          {text}
        </Text>
        {onPress && <ArrowRight width={16} height={16} fill={Colors.mineShaft} />}
      </View>
      {subText ? (
        <Text type={Text.types.BodyRegular3} style={styles.subText}>
          {subText}
        </Text>
      ) : null}
    </>
  )
  const containerStyle = [styles.container, isError && styles.error, style]
  if (onPress) {
    return (
      <Touchable id={testId} style={containerStyle} onPress={onPress}>
        {content}
      </Touchable>
    )
  }
  return (
    <View {...injectViewId(testId)} style={containerStyle}>
      {content}
    </View>
  )
}
