import { AgentApi } from '../sf2/AgentApi'
import { AutocompleteApi } from '../sf2/AutocompleteApi'
import type { DescribeOperations } from './Operations'

export const sf2: DescribeOperations = ({ get, region, agentId }) => {
  const criteria = { query: 'a', page: 1, limit: 20, objectType: ['DISTRICT', 'PROPERTY'], locale: undefined }
  const sent = 'query=a&page=1&limit=20&objectType=DISTRICT,PROPERTY'
  return {
    address: 'sf2',
    query: { region },
    operations: [
      [() => get(AgentApi).getFeatures(agentId, 'th'), `GET v1/agent/${agentId}/features?locale=th`],
      [() => get(AgentApi).getFeatures(agentId, ''), `GET v1/agent/${agentId}/features?locale=en`],
      [() => get(AutocompleteApi).search(criteria), `GET v1/autocomplete?${sent}`],
      [
        () => get(AutocompleteApi).search({ ...criteria, region: region.toUpperCase() }),
        `GET v1/autocomplete?${sent}&region=${region.toUpperCase()}`
      ]
    ]
  }
}
