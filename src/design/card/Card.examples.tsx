import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { Button } from '../packages/agent-profile/Button'
import * as agentProfile from '../packages/agent-profile/Card'
import * as listingCreation from '../packages/listing-creation/Card'

const variants = [
  {},
  { variant: 'secondary' },
  { type: 'elevated' },
  { variant: 'secondary', type: 'elevated' }
] as const

export default examples('Card', { listingCreation, agentProfile }, ({ Card }) => ({
  Variants: (
    <View style={styles.list}>
      {variants.map(props => (
        <Card key={JSON.stringify(props)} {...props}>
          <Card.Title>The Sail @ Marina Bay</Card.Title>
          <Card.Body>
            <Card.Text>Three bedrooms on the 42nd floor, with a view of the bay.</Card.Text>
          </Card.Body>
        </Card>
      ))}
    </View>
  ),
  'With a header, a button and small print': (
    <Card accessible={false}>
      <Card.Header>
        <Card.Title>Show that you know the area</Card.Title>
      </Card.Header>
      <Card.Text>Agents with a specialisation get more calls from nearby sellers.</Card.Text>
      <Card.Body>
        <Button size="medium">
          <Button.Text>Choose your area</Button.Text>
        </Button>
      </Card.Body>
      <Card.Footer>
        <Card.Text>You can change it once a month.</Card.Text>
      </Card.Footer>
    </Card>
  )
}))

const styles = StyleSheet.create({ list: { gap: 12 } })
