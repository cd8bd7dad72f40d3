import { StyleSheet, View } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Button } from '../button/Button'

interface ListEndProps {
  /** Whether the next page failed to load. */
  hasFailed: boolean
  retry: () => void
}

/** Footer of a list, with a retry button if the next page failed to load. */
export const ListEnd = ({ hasFailed, retry }: ListEndProps) => (
  <View style={styles.end}>{hasFailed ? <Button title={translate('try_again')} onPress={retry} /> : null}</View>
)

const styles = StyleSheet.create({ end: { minHeight: 56, alignItems: 'center', justifyContent: 'center' } })
