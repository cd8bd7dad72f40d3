import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as kelvaro from '../packages/kelvaro/RadioGroup'
import * as listingCreation from '../packages/listing-creation/RadioGroup'
import * as sharedFeatures from '../packages/shared-features/RadioGroup'

export default examples(
  'Radio group',
  { kelvaro, listingCreation, sharedFeatures },
  ({ RadioGroup, RadioGroup: { Radio } }) => {
    const list = ['Central', 'Ducted', 'None'].map(value => (
      <Radio key={value} value={value}>
        <Radio.Label>{value}</Radio.Label>
      </Radio>
    ))
    const AirConditioning = ({ labelFirst }: { labelFirst?: boolean }) => {
      const [value, setValue] = useState('Ducted')
      return (
        <RadioGroup value={value} onValueChange={setValue} labelFirst={labelFirst}>
          {list}
        </RadioGroup>
      )
    }
    return {
      'A column': () => <AirConditioning />,
      'Indicators first': () => <AirConditioning labelFirst={false} />,
      'Two columns, with long texts': () => {
        const [value, setValue] = useState<number>()
        return (
          <RadioGroup value={value} onValueChange={setValue} labelFirst={false}>
            <View style={styles.grid}>
              {['Malay', 'Chinese', 'Indian and others', 'I have not looked up the quota yet'].map(
                (label, position) => (
                  <Radio key={label} value={position} disabled={position === 1} style={styles.half}>
                    <View style={styles.texts}>
                      <Radio.Label>{label}</Radio.Label>
                      <Radio.SecondaryText>Ethnic quota</Radio.SecondaryText>
                    </View>
                  </Radio>
                )
              )}
            </View>
          </RadioGroup>
        )
      },
      Disabled: (
        <RadioGroup value="Ducted" disabled>
          {list}
        </RadioGroup>
      )
    }
  }
)

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%' },
  texts: { flexShrink: 1 }
})
