import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as agentProfile from '../packages/agent-profile/Avatar'
import { Button } from '../packages/agent-profile/Button'
import * as kelvaro from '../packages/kelvaro/Avatar'

const drawn = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60"><rect width="60" height="60" fill="${colour}"/>
    <circle cx="30" cy="24" r="10" fill="white"/><path d="M10 60a20 20 0 0 1 40 0z" fill="white"/></svg>`
  )}`
const sizes = ['xs', 'sm', 'md', 'lg', 'xl'] as const
const shapes = ['round', 'rectangle', 'square']

export default examples('Avatar', { kelvaro, agentProfile }, ({ Avatar }) => ({
  'Sizes and shapes': (
    <View style={styles.list}>
      {shapes.map(shape => (
        <View key={shape} style={styles.row}>
          {sizes.map(size => (
            <Avatar key={size} size={size} shape={shape} src={drawn('#0C59BC')} shouldShowBadge />
          ))}
        </View>
      ))}
    </View>
  ),
  'Without a picture': (
    <View style={styles.row}>
      <Avatar gender="male" size="lg" />
      <Avatar gender="female" size="lg" />
      <Avatar gender="other" size="lg" />
      <Avatar size="lg" shouldShowBadge />
    </View>
  ),
  Disabled: (
    <View style={styles.row}>
      <Avatar disabled gender="female" shouldShowBadge />
      <Avatar disabled shape="rectangle" shouldShowBadge />
    </View>
  ),
  'A picture that does not load': (
    <View style={styles.row}>
      <Avatar src="/missing.png" />
      <Avatar src="/missing.png" fallback={drawn('#5A6067')} />
    </View>
  ),
  'Changes its picture when pressed': () => {
    const [colour, setColour] = useState<string>()
    const change = () => setColour(colour === 'teal' ? 'purple' : 'teal')
    return (
      <View style={styles.row}>
        <Avatar size="xs" role="button" alt="Change photo" src={colour && drawn(colour)} onClick={change} />
        <Button onPress={() => setColour(undefined)}>
          <Button.Text>Remove</Button.Text>
        </Button>
      </View>
    )
  }
}))

const styles = StyleSheet.create({
  list: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 }
})
