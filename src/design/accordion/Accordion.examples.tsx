import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import { Text } from '../packages/core'
import { Button } from '../packages/core/Button'
import * as kelvaro from '../packages/kelvaro/Accordion'
import * as listingCreation from '../packages/listing-creation/Accordion'
import * as sharedFeatures from '../packages/shared-features/Accordion'

const questions = {
  'Who sees my listing?': 'Everybody who looks for a home in the area, as soon as it is posted.',
  'How long does it stay online?':
    'Thirty days. We write to you three days before the end, and you can renew it with one press from the message or from the list of your listings.',
  'Can I change the price?': 'At any time.'
}

export default examples('Accordion', { listingCreation, kelvaro, sharedFeatures }, kit => {
  const { Accordion, AccordionGroup } = kit
  const { Header, Panel } = Accordion

  const items = Object.entries(questions).map(([question, answer]) => (
    <Accordion key={question} hasDivider>
      <Header>
        <Header.Title>{question}</Header.Title>
      </Header>
      <Panel>
        <Panel.Body>{answer}</Panel.Body>
      </Panel>
    </Accordion>
  ))

  return {
    'Single item': () => {
      const [isOpen, setOpen] = useState(false)
      return (
        <Accordion bold expanded={isOpen}>
          <Header onPress={() => setOpen(!isOpen)}>
            <Header.Title style={styles.grow}>Bedrooms</Header.Title>
            <Text typography="body/xs">2 to 4</Text>
          </Header>
          <Panel style={styles.stretched}>
            <View style={styles.ends}>
              <Text>Any number</Text>
              <Button size="small" onPress={() => setOpen(false)}>
                <Button.Text>Apply</Button.Text>
              </Button>
            </View>
          </Panel>
        </Accordion>
      )
    },
    'One open at a time': <AccordionGroup defaultOpenItems={['accordion-1']}>{items}</AccordionGroup>,
    'Any number open': <AccordionGroup behavior="multiple">{items}</AccordionGroup>,
    Disabled: (
      <Accordion disabled expanded>
        <Header>
          <Header.Title>Co-broke</Header.Title>
        </Header>
        <Panel>
          <Panel.Body>Only the agent who holds the listing can change this.</Panel.Body>
        </Panel>
      </Accordion>
    )
  }
})

const styles = StyleSheet.create({
  grow: { flexGrow: 1 },
  stretched: { left: 0, right: 0 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }
})
