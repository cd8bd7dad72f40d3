import { StyleSheet, View } from 'react-native'
import { Icon } from '../icons/Icon'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

/** Error message below a field. */
export const ErrorLine = ({ message }: { message: string }) => (
  <View style={styles.row}>
    <Icon iconName="exclamation_circle_outline" style={styles.glyph} />
    <Text aria-live="polite" style={styles.text}>
      {message}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4 },
  glyph: { fontSize: 14, color: Colors.error },
  text: { ...Fonts.weight300_14, flexShrink: 1, color: Colors.error }
})
