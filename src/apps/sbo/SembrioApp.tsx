import { launchScreen } from '@platform/launchScreen'
import { Surface, Text } from '@vimble/packages/core'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'

export function SembrioApp() {
  useEffect(() => launchScreen.hide(), [])
  return (
    <Surface style={styles.screen}>
      <Text typography="title/s">Sembrio</Text>
      <Text typography="body/s">Malaysia</Text>
    </Surface>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 } })
