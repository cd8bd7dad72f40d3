import { StyleSheet, View } from 'react-native'
import { showAlert } from '../../../base/dialogs/showAlert'
import { translate } from '../../../base/texts/translate'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface SectionHeadProps {
  title: string
  description?: string
  /** Explanation that opens in a dialog. */
  more?: { title: string; description: string }
}

export const SectionHead = ({ title, description, more }: SectionHeadProps) => (
  <View style={styles.head}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {description ? <Text style={styles.text}>{description}</Text> : null}
    {more ? (
      <Touchable
        hitSlop={8}
        onPress={() => showAlert(more.title, more.description, [{ text: translate('ok') }], { cancelable: false })}
        style={styles.more}
      >
        <Text style={styles.link}>{more.title}</Text>
      </Touchable>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  head: { gap: 8 },
  title: { ...Fonts.weight700_18, lineHeight: 24, color: Colors.text },
  text: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text02 },
  more: { alignSelf: 'flex-start', minHeight: 24, justifyContent: 'center' },
  link: { ...Fonts.weight500_14, textDecorationLine: 'underline', color: Colors.secondaryBlue }
})
