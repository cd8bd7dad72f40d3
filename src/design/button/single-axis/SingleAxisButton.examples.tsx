import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { StyleSheet, View } from 'react-native'
import { examples } from '../../catalogue/Examples'
import * as kelvaro from '../../packages/kelvaro/Button'
import * as listingCreation from '../../packages/listing-creation/Button'

const types = ['primary', 'secondary', 'tertiary', 'light', 'dark'] as const
const states = { disabled: { disabled: true }, loading: { loading: true }, small: { small: true } }
const press = () => undefined

export default examples('Button, one axis', { kelvaro, listingCreation }, ({ Button, IconButton, RoundButton }) => ({
  Types: (
    <View style={styles.row}>
      {types.map(type => (
        <Button key={type} type={type} onPress={press}>
          <Button.Text>{type}</Button.Text>
        </Button>
      ))}
      {Button === listingCreation.Button && (
        <listingCreation.Button type="link" onPress={press}>
          <listingCreation.Button.Text>link</listingCreation.Button.Text>
        </listingCreation.Button>
      )}
    </View>
  ),
  ...Object.fromEntries(
    Object.entries(states).map(([state, props]) => [
      state,
      <View key={state} style={styles.row}>
        {types.map(type => (
          <Button key={type} type={type} {...props} onPress={press}>
            <Button.Icon>
              <EditPencilWriteOutline />
            </Button.Icon>
            <Button.Text>{type}</Button.Text>
          </Button>
        ))}
      </View>
    ])
  ),
  'A long label': (
    <View style={styles.narrow}>
      <Button onPress={press}>
        <Button.Icon>
          <EditPencilWriteOutline />
        </Button.Icon>
        <Button.Text>Ask the customer support team</Button.Text>
      </Button>
    </View>
  ),
  'Icon and round buttons': [{}, ...Object.values(states)].map(props => (
    <View key={JSON.stringify(props)} style={styles.row}>
      <IconButton {...props} aria-label="Edit" onPress={press}>
        <EditPencilWriteOutline />
      </IconButton>
      <RoundButton {...props} aria-label="Back" onPress={press}>
        <ArrowLeftOutline />
      </RoundButton>
    </View>
  ))
}))

const styles = StyleSheet.create({
  narrow: { width: 200 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 }
})
