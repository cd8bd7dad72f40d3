import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { showAlert } from '../../../base/dialogs/showAlert'
import { Button } from '../../../kit/button/Button'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

interface SectionProps {
  title: string
  /** Content of the dialog that the info button opens. */
  info?: { title: string; message: string; testID: string }
}

/** A section of the lead details, with a divider at the end. */
export const Section = ({ title, info, children }: PropsWithChildren<SectionProps>) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {info ? (
        <Button
          testID={info.testID}
          aria-label={info.title}
          iconStart="Information"
          iconStyle={styles.icon}
          onPress={() => showAlert(info.title, info.message)}
          style={styles.button}
        />
      ) : null}
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 16, borderBottomWidth: 1, borderBottomColor: Colors.divider },
  head: { minHeight: 32, flexDirection: 'row', alignItems: 'center' },
  title: { ...Fonts.weight500_18, flexShrink: 1, color: Colors.text },
  icon: { fontSize: 20, color: Colors.badgeGray },
  button: { width: 44, height: 44, marginVertical: -6, borderRadius: 22, paddingHorizontal: 0 }
})
