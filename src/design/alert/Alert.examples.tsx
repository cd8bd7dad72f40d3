import { LockPrivateFill } from '@vimble/icons/LockPrivateFill'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as agentProfile from '../packages/agent-profile/Alert'
import * as kelvaro from '../packages/kelvaro/Alert'
import * as listingCreation from '../packages/listing-creation/Alert'

const texts = {
  light: ['Draft saved', 'You can go on with this listing on any of your devices.'],
  dark: ['Link copied', 'Paste it into your chat with the buyer.'],
  orange: ['Two photos are hidden', 'They show a phone number. Replace them to bring the listing back to the top.'],
  red: ['This listing was not posted', 'The postal code does not match the address.'],
  green: ['Your listing is live', 'Buyers can find it from now on.'],
  gray: ['Photos are optional', 'Listings with five photos or more get twice as many enquiries.']
}

export default examples('Alert', { kelvaro, listingCreation, agentProfile }, ({ Alert }) => ({
  Colours: (
    <View style={styles.list}>
      {[...Object.entries(texts), [undefined, ['Without a colour', 'The neutral look.']] as const].map(
        ([color, [title, text]]) => (
          <Alert key={title} color={color}>
            <Alert.Icon />
            <Alert.Layout>
              <Alert.Layout.Title>{title}</Alert.Layout.Title>
              <Alert.Layout.BodyText>{text}</Alert.Layout.BodyText>
            </Alert.Layout>
          </Alert>
        )
      )}
    </View>
  ),
  'With a close button': () => {
    const [isShown, setShown] = useState(true)
    if (!isShown) return null
    return (
      <Alert color="red">
        <Alert.Icon />
        <Alert.Layout>
          <Alert.Layout.Title>We could not load your credits</Alert.Layout.Title>
        </Alert.Layout>
        <Alert.CloseButton onPress={() => setShown(false)} />
      </Alert>
    )
  },
  'Custom icon': (
    <Alert color="gray" backgroundColor="surface">
      <Alert.Icon>
        <LockPrivateFill />
      </Alert.Icon>
      <Alert.Layout>
        <Alert.Layout.Title>For Premium agents</Alert.Layout.Title>
      </Alert.Layout>
    </Alert>
  ),
  'Long texts': (
    <Alert color="light">
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title>{'Corner terrace with a private garden and a swimming pool '.repeat(3)}</Alert.Layout.Title>
        <Alert.Layout.BodyText numberOfLines={3}>
          {'Corner terrace with a private garden and a swimming pool '.repeat(5)}
        </Alert.Layout.BodyText>
      </Alert.Layout>
      <Alert.CloseButton />
    </Alert>
  )
}))

const styles = StyleSheet.create({ list: { gap: 12 } })
