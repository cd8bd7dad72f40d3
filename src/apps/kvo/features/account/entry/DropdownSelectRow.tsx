import { injectViewId } from '@platform/react/injectViewId'
import { webProps } from '@vimble/foundation/webProps'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'
import { Checkbox } from '../../../kit/choice/Checkbox'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'

interface DropdownSelectRowProps {
  id: string
  code: string
  description?: string
  /** URL or bundled image. */
  image?: string | number
  subDescription?: string
  isChecked?: boolean
  isSeparatorVisible?: boolean
  isLast?: boolean
  disabled?: boolean
  onPress: (code: string) => void
}

/** Row with one option of a list. */
export function DropdownSelectRow({
  id,
  code,
  description,
  image,
  subDescription,
  isChecked = false,
  isSeparatorVisible = true,
  isLast = false,
  disabled = false,
  onPress
}: DropdownSelectRowProps) {
  const { colors } = useTheme()
  const title = description || code
  const border = isSeparatorVisible && !isLast && { borderBottomWidth: 1, borderBottomColor: colors.border }
  return (
    <Touchable
      id={id}
      role="radio"
      aria-checked={isChecked}
      accessibilityLabel={subDescription ? `${title}, ${subDescription}` : title}
      disabled={disabled}
      activeOpacity={0.6}
      style={[styles.row, border]}
      onPress={() => onPress(code)}
    >
      {image ? <Image {...injectViewId(`${id}: image`)} source={image} style={styles.image} /> : null}
      <Text
        id={`${id}-description`}
        numberOfLines={1}
        style={[styles.title, disabled && { color: colors.textDisable }]}
      >
        {title}
      </Text>
      {subDescription ? (
        <Text id={`${id}-sub-description`} type={Text.types.Caption} style={{ color: colors.textThird }}>
          {subDescription}
        </Text>
      ) : null}
      {/* Inert, because the row itself is the control. */}
      <View {...webProps({ inert: true })} style={styles.mark} aria-hidden>
        <Checkbox id={`fullscreen_dropdown_item_${code}`} isChecked={isChecked} disabled />
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 56, marginHorizontal: 16 },
  image: { width: 32, height: 32 },
  title: { flex: 1, minWidth: 0 },
  mark: { pointerEvents: 'none' }
})
