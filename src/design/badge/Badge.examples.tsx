import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { BadgeVerifiedAwardFill } from '../icons/BadgeVerifiedAwardFill'
import { LockPrivateFill } from '../icons/LockPrivateFill'
import * as kelvaro from '../packages/kelvaro/Badge'
import * as listingCreation from '../packages/listing-creation/Badge'
import * as sharedFeatures from '../packages/shared-features/Badge'

const labels = { neutral: 'Condominium', red: 'Expired', orange: 'Expiring soon', green: 'New', teal: 'Beta' }
const lightLabels = {
  lightNeutral: 'Condominium',
  lightRed: 'Expired',
  lightOrange: 'Expiring soon',
  lightGreen: 'New',
  lightTeal: 'Beta'
}
const types = ['primary', 'secondary']

export default examples(
  'Badge',
  { kelvaro, listingCreation, sharedFeatures },
  ({ Badge, BadgeSmall, BadgeCount, BadgeDot }) => {
    const large = (color: string, label: string, type: string, inactivated?: boolean) => (
      <Badge key={color + type} type={type} color={color} inactivated={inactivated}>
        <Badge.Icon>
          <LockPrivateFill />
        </Badge.Icon>
        <Badge.Text>{label}</Badge.Text>
      </Badge>
    )
    const small = (color: string, label: string, type: string, inactivated?: boolean) => (
      <BadgeSmall key={color + type} type={type} color={color} inactivated={inactivated}>
        <BadgeSmall.Text>{label}</BadgeSmall.Text>
      </BadgeSmall>
    )
    const colors = Object.entries(labels)
    return {
      Large: (
        <View style={styles.row}>
          {types.map(type => colors.map(([color, label]) => large(color, label, type)))}
          {types.map(type => large('green', 'Inactive', type, true))}
        </View>
      ),
      Small: (
        <View style={styles.row}>
          {types.map(type => colors.map(([color, label]) => small(color, label, type)))}
          {Object.entries(lightLabels).map(([color, label]) => small(color, label, 'primary'))}
          {types.map(type => small('green', 'Inactive', type, true))}
        </View>
      ),
      'Colours of its own': (
        <View style={styles.row}>
          <BadgeSmall backgroundColor="fill/brand/blue" borderRadius="full">
            <BadgeVerifiedAwardFill width={14} height={14} fill="white" />
            <BadgeSmall.Text color="text/static/primary">Verified agent</BadgeSmall.Text>
          </BadgeSmall>
        </View>
      ),
      'A long label': (
        <View style={styles.row}>
          <Badge>
            <Badge.Text>Corner terrace with a private garden and a swimming pool</Badge.Text>
          </Badge>
        </View>
      ),
      'Counts and dots': (
        <View style={styles.row}>
          {[0, 7, 42, 250].map(count => (
            <BadgeCount key={count} count={count} />
          ))}
          <BadgeDot />
        </View>
      )
    }
  }
)

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 } })
