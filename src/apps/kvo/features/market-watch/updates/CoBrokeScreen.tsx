import { injectViewId } from '@platform/injectViewId'
import { Surface } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'

/** Screen to offer co-broking to the agents of the selected listings. */
export const CoBrokeScreen = () => (
  <Surface {...injectViewId('market-watch-cobroke')} backgroundColor="fill/neutral/secondary" style={styles.page} />
)

const styles = StyleSheet.create({ page: { flex: 1 } })
