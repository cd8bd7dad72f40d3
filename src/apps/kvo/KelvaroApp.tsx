import { BuildProfile } from '@platform/BuildProfile'
import { launchScreen } from '@platform/launchScreen'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'

export function KelvaroApp() {
  useEffect(() => launchScreen.hide(), [])
  const market = BuildProfile.select({ singapore: 'Singapore', malaysia: 'Malaysia', default: 'Thailand' })
  return (
    <Surface style={styles.screen}>
      <Text typography="title/s">Dorvelle</Text>
      <Text typography="body/s">{market}</Text>
    </Surface>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 } })
