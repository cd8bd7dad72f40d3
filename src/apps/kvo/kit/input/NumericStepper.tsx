import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { type GlyphName, IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

interface NumericStepperProps {
  id?: string
  value: number
  min?: number
  max?: number
  onValueChange?: (value: number) => void
  disabled?: boolean
  title?: string
  subTitle?: string
  /** Text shown instead of the number, such as "3 rooms". */
  description?: string
  rightStyle?: StyleProp<ViewStyle>
}

/** Controlled stepper that counts up and down by one. */
export function NumericStepper({
  id,
  value,
  min = 0,
  max = 10,
  onValueChange,
  disabled = false,
  title,
  subTitle,
  description,
  rightStyle
}: NumericStepperProps) {
  const { numericSteper: styles } = useTheme()
  const { formatMessage } = useLocalize()

  const button = (name: 'minus' | 'plus', icon: GlyphName, next: number, isAtEnd: boolean) => (
    <Touchable
      id={id && `${id}-${name}`}
      accessibilityLabel={`${formatMessage({ id: `common.${name}` })} ${title ?? ''}`.trim()}
      activeOpacity={0.7}
      hitSlop={8}
      disabled={disabled || isAtEnd}
      style={styles[`${name}Button`]}
      onPress={() => onValueChange?.(next)}
    >
      <IconDorvelle name={icon} style={[styles.enabledButton, (disabled || isAtEnd) && styles.disabledButton]} />
    </Touchable>
  )
  return (
    <View style={styles.container}>
      {title ? (
        <View style={styles.leftContainer}>
          <Text type={Text.types.SectionLabel}>{title}</Text>
          {subTitle ? (
            <Text type={Text.types.SectionLabel} style={styles.subtitle}>
              {subTitle}
            </Text>
          ) : null}
        </View>
      ) : null}
      <View style={[rightStyle, styles.rightContainer]}>
        {button('minus', IconDorvelle.icons.MinusCircled, value - 1, value <= min)}
        <Text id={id} type={Text.types.BodyBold1} style={styles.descriptionText}>
          {description}
        </Text>
        {button('plus', IconDorvelle.icons.OutlinePlus, value + 1, value >= max)}
      </View>
    </View>
  )
}
