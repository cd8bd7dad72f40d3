import { useState } from 'react'
import { examples } from '../catalogue/Examples'
import * as agentProfile from '../packages/agent-profile/SearchField'
import { Text } from '../packages/core'
import * as insights from '../packages/insights/SearchField'
import * as kelvaro from '../packages/kelvaro/SearchField'
import * as listingCreation from '../packages/listing-creation/SearchField'
import * as listingOverview from '../packages/listing-overview/SearchField'
import * as sharedFeatures from '../packages/shared-features/SearchField'

const packages = { kelvaro, agentProfile, listingCreation, listingOverview, insights, sharedFeatures }

export default examples('Search field', packages, ({ SearchField }) => {
  const { InputLayout } = SearchField
  return {
    'Typing a search': () => {
      const [text, setText] = useState('Marina Bay')
      return (
        <SearchField currentLength={text.length}>
          <InputLayout>
            <InputLayout.Input
              aria-label="Search"
              placeholder="Search by location"
              enterKeyHint="search"
              value={text}
              onChangeText={setText}
            />
            <InputLayout.ClearButton onPress={() => setText('')} />
          </InputLayout>
        </SearchField>
      )
    },
    'A search held elsewhere': () => {
      const [times, setTimes] = useState(0)
      return (
        <SearchField currentLength={times}>
          <InputLayout onPress={() => setTimes(times + 1)}>
            <InputLayout.Input
              aria-label="Property name"
              placeholder="Search for a property"
              editable={false}
              pointerEvents="none"
              value={times > 0 ? `Opened ${times} times` : ''}
            />
            <InputLayout.ClearButton aria-label="Clear the property" onPress={() => setTimes(0)} />
          </InputLayout>
        </SearchField>
      )
    },
    Disabled: (
      <SearchField disabled currentLength={10}>
        <Text typography="label/s">Property name</Text>
        <InputLayout>
          <InputLayout.Input aria-label="Disabled search" value="The Sail @ Marina Bay" />
          <InputLayout.ClearButton aria-label="Clear the disabled search" />
        </InputLayout>
      </SearchField>
    )
  }
})
