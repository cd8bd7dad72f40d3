import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { allIcons } from '../icons/allIcons'
import * as core from '../packages/core'
import * as kelvaro from '../packages/kelvaro'
import * as listingCreation from '../packages/listing-creation'
export default examples('Icon', { core, kelvaro, listingCreation }, ({ Icon, Text, Spinner }) => ({
  Spinners: (
    <View style={styles.row}>
      <Spinner size="xsmall" color="dark" />
      <Spinner size="small" color="green" />
      <Spinner size="small" color="orange" />
      <Spinner size="default" />
    </View>
  ),
  'Icon set': (
    <View style={styles.row}>
      {Object.entries(allIcons).map(([name, glyph]) => (
        <View key={name} style={styles.glyph}>
          <Icon icon={glyph} />
          <Text typography="caption/xs" color="text/active/secondary" numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  )
}))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  glyph: { width: 78, alignItems: 'center', gap: 4 },
  name: { fontSize: 9, lineHeight: 11, textAlign: 'center' }
})
