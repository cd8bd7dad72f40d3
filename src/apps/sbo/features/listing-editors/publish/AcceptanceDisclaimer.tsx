import { openExternally } from '@platform/links/outsideLinks'
import { StyleSheet } from 'react-native'
import { useAppContext } from '../../../base/app-context/AppContext'
import { translate } from '../../../base/texts/translate'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'

/** The terms that an agent accepts by publishing. */
export function AcceptanceDisclaimer() {
  const { urls } = useAppContext()
  const open = () => void openExternally(translate('acceptance_disclaimer', { site: urls.consumerWeb }))
  return (
    <Text style={styles.text}>
      {translate('quality_disclaimer')}
      <Text role="link" onPress={open} style={styles.link}>
        {translate('quality_disclaimer_policy')}
      </Text>
    </Text>
  )
}

const styles = StyleSheet.create({
  text: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text02 },
  link: { ...Fonts.weight500_14, color: Colors.secondaryBlue }
})
