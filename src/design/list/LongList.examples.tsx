import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { Text } from '../packages/core'
import { Checkbox } from '../packages/kelvaro/Checkbox'
import { LongList } from './LongList'

const listings = Array.from({ length: 5000 }, (_, index) => ({
  id: index + 1,
  title:
    index % 3 ? `Listing ${index + 1}` : `Listing ${index + 1}, with a title that takes more than one line on a phone`
}))

export default examples('Long list', { kelvaro: { Checkbox } }, ({ Checkbox }) => ({
  '5,000 rows, some of them selected': () => {
    const [chosen, setChosen] = useState<ReadonlySet<number>>(new Set())
    const toggle = (id: number) =>
      setChosen(chosen.has(id) ? new Set([...chosen].filter(each => each !== id)) : new Set([...chosen, id]))
    return (
      <View style={styles.frame}>
        <LongList
          testID="listings"
          data={listings}
          extraData={chosen}
          keyExtractor={({ id }) => String(id)}
          ListHeaderComponent={<Text typography="label/m">{chosen.size} chosen</Text>}
          renderItem={({ item: { id, title } }) => (
            <Checkbox checked={chosen.has(id)} onCheckedChange={() => toggle(id)}>
              <Checkbox.Label>{title}</Checkbox.Label>
            </Checkbox>
          )}
        />
      </View>
    )
  },
  'Without rows': (
    <View style={styles.low}>
      <LongList data={[]} renderItem={null} ListEmptyComponent={<Text>No listings</Text>} />
    </View>
  )
}))

// Centred children don't get their parent's width.
const styles = StyleSheet.create({ frame: { height: 440, alignItems: 'center' }, low: { height: 40 } })
