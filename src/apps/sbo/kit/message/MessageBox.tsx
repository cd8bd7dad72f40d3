import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { translate } from '../../base/texts/translate'
import type { GlyphName } from '../icons/GlyphName'
import { Icon } from '../icons/Icon'
import { Touchable } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

interface Content {
  description: string
  iconName?: GlyphName
  actionLabel?: string
  onPressAction?: () => void
  enableClose?: boolean
  onPressClose?: () => void
}

interface Appearance {
  /** Colour of the border, the icon and the action. */
  color?: string
  actionStyle?: StyleProp<ViewStyle>
  actionLabelStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

interface GracePeriod {
  /** Missing if the agent can't update the listing here. */
  updateAction?: () => void
  /** Whether the grace period has ended. */
  isOver?: boolean
}

type MessageBoxProps = Appearance &
  (
    | Content
    /** Shows that a listing has to be updated. */
    | { gracePeriodProps: GracePeriod }
    /** Shows that the subscription has expired. */
    | { expiredSubProps: { date: string; onPressHideAction: () => void } }
  )

function contentOf(props: MessageBoxProps): Content {
  if ('gracePeriodProps' in props) {
    const { updateAction, isOver } = props.gracePeriodProps
    return {
      iconName: 'alert',
      description: translate(isOver ? 'grace_period_over_description' : 'grace_period_description'),
      actionLabel: updateAction && translate('update_now'),
      onPressAction: updateAction
    }
  }
  if ('expiredSubProps' in props)
    return {
      iconName: 'alert',
      description: translate('expired_subscription_description', { date: props.expiredSubProps.date }),
      actionLabel: translate('hide'),
      onPressAction: props.expiredSubProps.onPressHideAction
    }
  return props
}

/** An inline message with one action. */
export function MessageBox(props: MessageBoxProps) {
  const { color = Colors.secondaryBlue, actionStyle, actionLabelStyle, style } = props
  const { description, iconName, actionLabel, onPressAction, enableClose, onPressClose } = contentOf(props)
  return (
    <View style={[styles.box, { borderColor: color }, style]}>
      {iconName ? <Icon iconName={iconName} style={[styles.icon, { color }]} /> : null}
      <View style={styles.column}>
        <Text style={styles.description}>{description}</Text>
        {actionLabel ? (
          <Touchable hitSlop={8} onPress={onPressAction} style={[styles.action, actionStyle]}>
            <Text style={[styles.actionLabel, { color }, actionLabelStyle]}>{actionLabel}</Text>
          </Touchable>
        ) : null}
      </View>
      {enableClose ? (
        <Touchable aria-label={a11yLabel('close')} hitSlop={12} onPress={onPressClose}>
          <Icon iconName="close_1" style={styles.icon} />
        </Touchable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 12, padding: 12, borderWidth: 1, borderRadius: 4 },
  icon: { fontSize: 22, color: Colors.text },
  column: { flex: 1, gap: 8 },
  description: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text },
  action: { alignSelf: 'flex-start', minHeight: 24, justifyContent: 'center' },
  actionLabel: { ...Fonts.weight700_14 }
})
