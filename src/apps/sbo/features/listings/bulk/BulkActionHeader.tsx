import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Header } from '../../../kit/header/Header'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import type { BulkActions } from './useBulkActions'

/** Header of the list while the agent selects listings. */
export const BulkActionHeader = ({ bulk }: { bulk: BulkActions }) => (
  <Header
    navigation={useNavigation()}
    headerLeftIcon="chevron_left"
    headerLeftOnPress={bulk.deactivateBulkActionMode}
    title={
      <View>
        <Text role="heading" aria-live="polite" numberOfLines={1} style={styles.title}>
          {translate('count_listing_template', { count: bulk.selectedCount })}
        </Text>
        <Text numberOfLines={1} style={styles.subtitle}>
          {translate('select_max_50_listings')}
        </Text>
      </View>
    }
    headerRight={<Button title={translate('select_first_50')} textStyle={styles.button} onPress={bulk.selectFirst50} />}
  />
)

const styles = StyleSheet.create({
  title: { ...Fonts.weight500_16, color: Colors.text },
  subtitle: { ...Fonts.weight300_12, color: Colors.text02 },
  button: { ...Fonts.weight500_14, color: Colors.primaryBrandingColor }
})
