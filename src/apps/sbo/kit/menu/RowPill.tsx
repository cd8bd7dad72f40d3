import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Colors } from '../styles/Colors'
import { Text } from '../text/Text'

interface RowPillProps {
  text: string
  style: StyleProp<ViewStyle>
  textStyle: StyleProp<TextStyle>
}

/** A pill at the right end of a menu row. */
export const RowPill = ({ text, style, textStyle }: RowPillProps) => (
  <View style={styles.place}>
    <View style={[styles.pill, style]}>
      <Text style={[textStyle, styles.text]}>{text}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, bottom: 0, right: 16, justifyContent: 'center', pointerEvents: 'none' },
  pill: { minWidth: 24, alignItems: 'center', paddingHorizontal: 8, paddingVertical: 2, borderRadius: 12 },
  text: { color: Colors.white }
})
