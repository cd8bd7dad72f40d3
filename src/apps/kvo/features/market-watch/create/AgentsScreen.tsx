import { injectViewId } from '@platform/injectViewId'
import { Surface } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'

/** Screen to choose an agent or agency. */
export const AgentsScreen = () => (
  <Surface {...injectViewId('watchlist-agents')} backgroundColor="fill/neutral/secondary" style={styles.page} />
)

const styles = StyleSheet.create({ page: { flex: 1 } })
