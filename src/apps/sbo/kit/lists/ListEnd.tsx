import { StyleSheet, View } from 'react-native'
import { translate } from '../../base/texts/translate'
import { Button } from '../button/Button'

interface ListEndProps {
  /** A further page could not be read. */
  hasFailed: boolean
  retry: () => void
}

/** Room below the last row, and the way on where the list has broken off. */
export const ListEnd = ({ hasFailed, retry }: ListEndProps) => (
  <View style={styles.end}>{hasFailed ? <Button title={translate('try_again')} onPress={retry} /> : null}</View>
)

const styles = StyleSheet.create({ end: { minHeight: 56, alignItems: 'center', justifyContent: 'center' } })
