import { a11yLabel } from '@vimble/foundation/a11yLabel'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { GlyphName } from '../icons/GlyphName'
import { Icon } from '../icons/Icon'
import { Touchable } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

const kinds = {
  info: { line: Colors.secondaryBlue, ground: Colors.alertBoxInfo },
  warning: { line: Colors.badgeYellow, ground: Colors.alertBoxWarning },
  error: { line: Colors.error, ground: Colors.alertBoxError },
  success: { line: Colors.justExtendedBorderColor, ground: Colors.alertBoxSuccess }
}

interface AlertBoxProps {
  type?: keyof typeof kinds
  title?: string
  subtitle?: string
  secondarySubtitle?: ReactNode
  icon?: GlyphName
  actionText?: string
  actionTextPress?: () => void
  /** Without a handler, there is no close button. */
  onClose?: () => void
  isVisible?: boolean
  /** `borderColor`, `iconColor` and `backgroundColor` override the colours of `type`. */
  borderColor?: string | null
  iconColor?: string | null
  backgroundColor?: string | null
  style?: StyleProp<ViewStyle>
}

/** An inline message. */
export function AlertBox({
  type = 'info',
  title,
  subtitle,
  secondarySubtitle,
  icon,
  actionText,
  actionTextPress,
  onClose,
  isVisible = true,
  borderColor,
  iconColor,
  backgroundColor,
  style
}: AlertBoxProps) {
  if (!isVisible) return null
  const { line, ground } = kinds[type] ?? kinds.info
  return (
    <View
      role={type === 'error' ? 'alert' : undefined}
      style={[styles.box, { borderColor: borderColor ?? line, backgroundColor: backgroundColor ?? ground }, style]}
    >
      {icon ? <Icon iconName={icon} style={[styles.icon, { color: iconColor ?? line }]} /> : null}
      <View style={styles.column}>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
        {secondarySubtitle}
        {actionText ? (
          <Touchable onPress={actionTextPress} style={styles.action}>
            <Text style={styles.actionText}>{actionText}</Text>
          </Touchable>
        ) : null}
      </View>
      {onClose ? (
        <Touchable aria-label={a11yLabel('close')} hitSlop={12} onPress={onClose}>
          <Icon iconName="close" style={styles.icon} />
        </Touchable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 12, padding: 16, borderWidth: 1, borderRadius: 4 },
  icon: { fontSize: 22, color: Colors.text01 },
  column: { flex: 1 },
  title: { ...Fonts.weight500_16, lineHeight: 24, color: Colors.text01 },
  subtitle: { ...Fonts.weight300_16, lineHeight: 24, color: Colors.text01 },
  action: { alignSelf: 'flex-start', paddingVertical: 4 },
  actionText: { ...Fonts.weight300_16, color: Colors.secondaryBlue }
})
