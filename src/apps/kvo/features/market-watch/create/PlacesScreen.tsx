import { injectViewId } from '@platform/injectViewId'
import { Surface } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'

/** Screen to choose districts, areas or HDB estates. */
export const PlacesScreen = () => (
  <Surface {...injectViewId('watchlist-places')} backgroundColor="fill/neutral/secondary" style={styles.page} />
)

const styles = StyleSheet.create({ page: { flex: 1 } })
