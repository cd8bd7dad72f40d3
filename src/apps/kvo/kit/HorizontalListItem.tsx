import { ChevronRightSmallFill } from '@vimble/icons/ChevronRightSmallFill'
import { Divider, Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface HorizontalListItemProps {
  id?: string
  title?: string
  displayValue?: string
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing('x4'),
    paddingVertical: spacing('x5')
  })
)
const line = themedStyle(({ spacing }: Vimble): ViewStyle => ({ marginHorizontal: spacing('x4') }))

/** Row that shows a value and opens the screen to change it. */
export function HorizontalListItem({
  id = 'horizontal-list-item',
  title,
  displayValue,
  onPress,
  style
}: HorizontalListItemProps) {
  const vimble = useVimble()
  return (
    <>
      <Surface.Pressable
        testID={id}
        backgroundColor={({ pressed }) => (pressed ? 'fill/pressed/primary' : undefined)}
        style={[row(vimble), style]}
        onPress={onPress}
      >
        <Text typography="label/m" style={styles.title}>
          {title}
        </Text>
        <Text typography="body/xs" style={styles.value}>
          {displayValue}
        </Text>
        <Icon icon={ChevronRightSmallFill} width={24} height={24} />
      </Surface.Pressable>
      <Divider style={line(vimble)} />
    </>
  )
}

const styles = StyleSheet.create({
  title: { flex: 1 },
  // Leave room for the title when several values are selected.
  value: { maxWidth: '60%', textAlign: 'right' }
})
