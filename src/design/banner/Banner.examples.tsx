import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { Text } from '../packages/core'
import * as insights from '../packages/insights/Banner'
import * as kelvaro from '../packages/kelvaro/Banner'
import * as sharedFeatures from '../packages/shared-features/Banner'

const variants = ['informational', 'success', 'warning', 'error'] as const

export default examples('Banner', { sharedFeatures, insights, kelvaro }, ({ Banner }) => ({
  Variants: (
    <View style={styles.list}>
      {variants.map(variant => (
        <Banner
          key={variant}
          variant={variant}
          title="Your report is on its way"
          body="We send it to mei@agency.sg within the hour."
          primaryAction={{ label: 'Resend' }}
          secondaryAction={{ label: 'Change address' }}
        />
      ))}
    </View>
  ),
  'With an action': () => {
    const [isShown, setShown] = useState(true)
    if (!isShown) return null
    return (
      <Banner variant="success" title="Answer copied" primaryAction={{ label: 'OK', onPress: () => setShown(false) }} />
    )
  },
  'Message with several elements': (
    <Banner
      title="How enquiries are counted"
      body={
        <View>
          <Text typography="body/xs">An enquiry is one of these:</Text>
          <Text typography="body/xs">• a call that was answered</Text>
          <Text typography="body/xs">• a message of a buyer who has not written before</Text>
        </View>
      }
    />
  ),
  'Only the icon': <Banner variant="warning" />
}))

const styles = StyleSheet.create({ list: { gap: 12 } })
