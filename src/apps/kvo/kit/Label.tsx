import { webProps } from '@vimble/foundation/webProps'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { BadgeSmall } from '@vimble/packages/kelvaro/Badge'
import { StyleSheet } from 'react-native'
import { getLabelColor, type LabelBackground, type LabelType } from './getLabelColor'
import { Touchable, type TouchableProps } from './press/Touchable'
import { Platform } from './theme'

interface LabelProps {
  text: string
  type: LabelType
  bg: LabelBackground
  /** Shows only the first letter, in a circle. */
  isRounded?: boolean
  isSelected?: boolean
  onPress?: TouchableProps['onPress']
}

/** Short text in a coloured badge. */
export function Label({ text, type, bg, isRounded = false, isSelected = false, onPress }: LabelProps) {
  const { spacing } = useVimble()
  const { labelColor } = getLabelColor(type, bg)
  const shown = isRounded ? (Array.from(text)[0] ?? '').toLowerCase() : text
  const letter = { fontFamily: Platform.caption.fontFamily, fontSize: spacing('x6'), lineHeight: spacing('x6') }

  const badge = (
    <BadgeSmall
      type="primary"
      color={labelColor}
      borderRadius={isRounded ? 'full' : 'small'}
      style={isRounded ? styles.circle : styles.plain}
    >
      <BadgeSmall.Text style={isRounded && letter}>{shown}</BadgeSmall.Text>
    </BadgeSmall>
  )
  return (
    <Touchable
      id={`label-${shown}`}
      accessibilityLabel={isRounded ? text : undefined}
      accessibilityState={{ selected: isSelected }}
      {...(onPress && webProps({ 'aria-pressed': isSelected }))}
      disabled={!onPress}
      style={styles.plain}
      onPress={onPress}
    >
      {isSelected ? (
        <Surface borderColor="border/active/tertiary" style={styles.ring}>
          <Surface borderColor="fill/static/primary" style={styles.ring}>
            {badge}
          </Surface>
        </Surface>
      ) : (
        badge
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  plain: { alignSelf: 'flex-start' },
  circle: { width: 36, height: 36, paddingHorizontal: 0, paddingVertical: 0 },
  ring: { borderWidth: 1, borderRadius: 18 }
})
