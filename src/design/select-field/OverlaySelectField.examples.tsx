import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as agentProfile from '../packages/agent-profile/SelectField'
import * as core from '../packages/core'
import * as kelvaro from '../packages/kelvaro/SelectField'
import { createSelectFieldItem } from './createSelectFieldItem'

const Item = createSelectFieldItem({ ...core, defaultTestIDs: false })
const licences = ['Salesperson', 'Key executive officer', 'Property agent in training']

export default examples('Select field, floating list', { kelvaro, agentProfile }, ({ SelectField }) => {
  const { TitleLayout, InputLayout } = SelectField

  const Licence = ({ options = licences }) => {
    const [isOpen, setOpen] = useState(false)
    const [licence, setLicence] = useState('')
    const choose = (value: string) => {
      setLicence(value)
      setOpen(false)
    }
    return (
      <SelectField
        expanded={isOpen}
        onDismiss={() => setOpen(false)}
        renderContent={options.map(value => (
          <Item key={value} value={value} isActive={value === licence} onPress={() => choose(value)} />
        ))}
      >
        <TitleLayout.Title>Licence type</TitleLayout.Title>
        <InputLayout onPressExpanded={() => setOpen(!isOpen)}>
          <InputLayout.Content value={licence} placeholder="Choose your licence" />
          <InputLayout.IconArrow />
        </InputLayout>
      </SelectField>
    )
  }

  const row = (
    <InputLayout>
      <InputLayout.Content value="Corner terrace with a private garden and a swimming pool" />
      <InputLayout.IconArrow />
    </InputLayout>
  )

  return {
    'A list': Licence,
    'A long value': <SelectField>{row}</SelectField>,
    Error: <SelectField error>{row}</SelectField>,
    Disabled: <SelectField disabled>{row}</SelectField>,
    'Far down the page': () => (
      <View style={styles.low}>
        <Licence options={Array.from({ length: 20 }, (_, year) => `Since ${2025 - year}`)} />
      </View>
    )
  }
})

const styles = StyleSheet.create({ low: { paddingTop: 120 } })
