import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as core from '../packages/core'
import * as kelvaro from '../packages/kelvaro'
import * as listingCreation from '../packages/listing-creation'
import type { ElevationToken, RadiusToken } from '../theme/tokenPaths'
import { DefaultSurfaceForeground } from './DefaultSurfaceForeground'

const radii: RadiusToken[] = ['xsmall', 'small', 'small-medium', 'medium', 'large', 'full']
const shadows: ElevationToken[] = [
  'soft/down/small',
  'soft/down/medium',
  'soft/down/large',
  'hard/down/small',
  'hard/down/medium',
  'hard/down/large'
]

export default examples('Surface', { core, kelvaro, listingCreation }, ({ Surface, Text, Divider }) => ({
  Corners: (
    <View style={styles.grid}>
      {radii.map(radius => (
        <Surface
          key={radius}
          borderRadius={radius}
          borderWidth={1}
          backgroundColor="fill/neutral/primary"
          style={styles.box}
        >
          <Text typography="caption/xs">{radius}</Text>
        </Surface>
      ))}
    </View>
  ),
  Elevation: (
    <View style={styles.grid}>
      {shadows.map(shadow => (
        <Surface key={shadow} borderRadius="small-medium" elevation={shadow} style={styles.box}>
          <Text typography="caption/xs">{shadow}</Text>
        </Surface>
      ))}
    </View>
  ),
  Pressable: (
    <View style={styles.grid}>
      <Surface.Pressable
        borderRadius="small-medium"
        borderWidth={1}
        foregroundColor={DefaultSurfaceForeground}
        style={styles.box}
      >
        <Text typography="label/s">Overlay</Text>
      </Surface.Pressable>
      <Surface.Pressable
        borderRadius="small-medium"
        borderWidth={1}
        borderColor={({ focused }) => (focused ? 'border/focus/primary' : undefined)}
        backgroundColor={({ pressed }) => (pressed ? 'fill/pressed/primary' : 'fill/neutral/secondary')}
        style={styles.box}
      >
        <Text typography="label/s">Own colours</Text>
      </Surface.Pressable>
      <Surface.Pressable
        disabled
        borderRadius="small-medium"
        backgroundColor="fill/inactive/primary"
        style={styles.box}
      >
        <Text typography="label/s" color="text/inactive/primary">
          Disabled
        </Text>
      </Surface.Pressable>
    </View>
  ),
  Divider: <Divider />
}))

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  box: { padding: 12, minWidth: 104, alignItems: 'center' }
})
