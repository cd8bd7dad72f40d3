import { spoken } from '@vimble/foundation/spoken'
import { useVimble } from '@vimble/packages/core'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

export const ResultLoadingIndicator = () => (
  <View style={styles.space}>
    <ActivityIndicator aria-label={spoken('loading')} size="large" color={useVimble().color('fill/active/primary')} />
  </View>
)

const styles = StyleSheet.create({ space: { flex: 1, justifyContent: 'center', alignItems: 'center' } })
