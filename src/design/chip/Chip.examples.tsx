import { BedOutline } from '@vimble/icons/BedOutline'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as agentProfile from '../packages/agent-profile/Chip'
import { Icon } from '../packages/core'
import * as kelvaro from '../packages/kelvaro/Chip'
import * as listingCreation from '../packages/listing-creation/Chip'

const tenures = ['Freehold', '99 years', '999 years', 'Perpetual strata']
const press = () => undefined

export default examples('Chip', { listingCreation, kelvaro, agentProfile }, ({ Chip }) => ({
  'One of many': () => {
    const [chosen, choose] = useState<string>()
    return (
      <View style={styles.row}>
        {tenures.map(tenure => (
          <Chip key={tenure} active={tenure === chosen} onPress={() => choose(tenure === chosen ? undefined : tenure)}>
            <Chip.Text>{tenure}</Chip.Text>
          </Chip>
        ))}
      </View>
    )
  },
  Disabled: (
    <View style={styles.row}>
      <Chip disabled onPress={press}>
        <Chip.Text>Filters</Chip.Text>
      </Chip>
      <Chip disabled active onPress={press}>
        <Chip.Text>Freehold</Chip.Text>
      </Chip>
    </View>
  ),
  'With an icon': (
    <View style={styles.row}>
      <Chip onPress={press}>
        <Icon icon={BedOutline} width={16} height={16} />
        <Chip.Text>Bedrooms</Chip.Text>
      </Chip>
    </View>
  ),
  'Names alone': (
    <View style={styles.row}>
      {['Swimming pool', 'Gym', 'Function room with a kitchen and a terrace'].map(name => (
        <Chip key={name}>
          <Chip.Text>{name}</Chip.Text>
        </Chip>
      ))}
    </View>
  )
}))

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } })
