import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as core from '../packages/core'
import { AddFloorplanTileIcon } from './AddFloorplanTileIcon'
import { AddPhotoTileIcon } from './AddPhotoTileIcon'
import { AddVideoTileIcon } from './AddVideoTileIcon'
import { AddVirtualTourTileIcon } from './AddVirtualTourTileIcon'

export default examples('Drawings of tiles', { core }, ({ Surface }) => ({
  'What can be added to a listing': (
    <View style={styles.row}>
      {[AddVideoTileIcon, AddPhotoTileIcon, AddFloorplanTileIcon, AddVirtualTourTileIcon].map(Drawing => (
        <Surface key={Drawing.name} backgroundColor="fill/neutral/secondary" borderRadius="medium" style={styles.tile}>
          <Drawing />
        </Surface>
      ))}
    </View>
  )
}))

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: { padding: 16 }
})
