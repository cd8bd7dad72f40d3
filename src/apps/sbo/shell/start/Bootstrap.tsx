import { Surface, Text } from '@vimble/packages/core'
import { StyleSheet } from 'react-native'

/** The first screen of the flavour. */
export const Bootstrap = () => (
  <Surface style={styles.screen}>
    <Text typography="title/s">Sembrio</Text>
    <Text typography="body/s">Malaysia</Text>
  </Surface>
)

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 } })
