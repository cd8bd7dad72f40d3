import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { useVimble } from '@vimble/packages/core'
import { ActivityIndicator, StyleSheet, View } from 'react-native'

export const ResultLoadingIndicator = () => (
  <View style={styles.space}>
    <ActivityIndicator
      aria-label={a11yLabel('loading')}
      size="large"
      color={useVimble().color('fill/active/primary')}
    />
  </View>
)

const styles = StyleSheet.create({ space: { flex: 1, justifyContent: 'center', alignItems: 'center' } })
