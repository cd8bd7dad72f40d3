import { examples } from '@vimble/catalogue/Examples'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Sample } from '../examples/Sample'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'
import { DraggableGrid } from './DraggableGrid'

const photos = ['Garden', 'Kitchen', 'Bedroom', 'Bathroom', 'Pool'].map(key => ({ key }))

export default examples('Sembrio: photo grid', { core: {} }, () => ({
  'With a cover, and a last tile that stays': () => {
    const [items, setItems] = useState([...photos, { key: 'Add' }])
    return (
      <Sample>
        <DraggableGrid
          dataSource={items}
          moveTexts={{
            item: place => `Photo ${place}`,
            earlier: 'Move forward',
            later: 'Move back',
            place: (place, count) => `Place ${place} of ${count}`
          }}
          captionOf={({ key }) => key}
          itemsPerRow={2}
          blockAspectRatio={0.6}
          withCover
          fixedItemIndices={[items.length - 1]}
          onDragRelease={order => setItems([...order])}
          renderItem={({ key }) => (
            <View style={styles.tile}>
              <Text style={Fonts.weight500_16}>{key}</Text>
            </View>
          )}
        />
      </Sample>
    )
  }
}))

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.itemSelected
  }
})
