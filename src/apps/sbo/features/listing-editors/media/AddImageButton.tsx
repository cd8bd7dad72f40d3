import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Icon } from '../../../kit/icons/Icon'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface AddImageButtonProps {
  title: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export const AddImageButton = ({ title, onPress, style }: AddImageButtonProps) => (
  <Touchable onPress={onPress} style={[styles.tile, style]}>
    <Icon iconName="add_circle" style={styles.icon} />
    <Text style={styles.title}>{title}</Text>
  </Touchable>
)

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.primaryBrandingColor,
    borderRadius: 4,
    backgroundColor: Colors.addImageButtonBackground
  },
  icon: { fontSize: 24, color: Colors.primaryBrandingColor },
  title: { ...Fonts.weight500_14, textAlign: 'center', color: Colors.primaryBrandingColor }
})
