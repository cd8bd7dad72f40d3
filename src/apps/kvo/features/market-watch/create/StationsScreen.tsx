import { injectViewId } from '@platform/injectViewId'
import { Surface } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'

/** Screen to choose MRT stations. */
export const StationsScreen = () => (
  <Surface {...injectViewId('watchlist-stations')} backgroundColor="fill/neutral/secondary" style={styles.page} />
)

const styles = StyleSheet.create({ page: { flex: 1 } })
