import { injectViewId } from '@platform/react/injectViewId'
import { ChevronRightSmallFill } from '@vimble/icons/ChevronRightSmallFill'
import { Icon, Surface, Text } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'

interface LinkRowProps {
  id: string
  text: string
  iconId?: string
  onPress: () => void
}

/** Row that opens another screen. */
export const LinkRow = ({ id, text, iconId, onPress }: LinkRowProps) => (
  <Surface.Pressable {...injectViewId(id)} role="button" style={styles.row} onPress={onPress}>
    <Text typography="label/s" style={styles.text}>
      {text}
    </Text>
    <View {...injectViewId(iconId)}>
      <Icon icon={ChevronRightSmallFill} width={24} height={24} color="icon/active/primary" />
    </View>
  </Surface.Pressable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  text: { flex: 1 }
})
