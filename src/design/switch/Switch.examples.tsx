import { useState } from 'react'
import { examples } from '../catalogue/Examples'
import * as agentProfile from '../packages/agent-profile/Switch'
import * as kelvaro from '../packages/kelvaro/Switch'
import * as listingCreation from '../packages/listing-creation/Switch'

export default examples('Switch', { kelvaro, listingCreation, agentProfile }, ({ Switch }) => {
  const states = (checked: boolean) => (
    <>
      <Switch checked={checked}>
        <Switch.Label>Enabled</Switch.Label>
      </Switch>
      <Switch checked={checked} disabled>
        <Switch.Label>Disabled</Switch.Label>
        <Switch.SecondaryText>Only the agent who holds the listing can change this.</Switch.SecondaryText>
      </Switch>
      <Switch checked={checked} isLoading disabled>
        <Switch.Label>Loading</Switch.Label>
      </Switch>
    </>
  )
  return {
    'With a text': () => {
      const [isMasked, setMasked] = useState(false)
      return (
        <Switch checked={isMasked} onCheckedChange={checked => setMasked(!checked)}>
          <Switch.Label>Show an approximate location</Switch.Label>
          <Switch.SecondaryText>
            Buyers see the neighbourhood on the map, and get the address from you once you have agreed on a viewing.
          </Switch.SecondaryText>
        </Switch>
      )
    },
    'Without a text': () => {
      const [isOn, setOn] = useState(true)
      return <Switch aria-label="Price alerts" checked={isOn} onCheckedChange={checked => setOn(!checked)} />
    },
    Off: states(false),
    On: states(true)
  }
})
