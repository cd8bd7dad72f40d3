import { QuarloBrand } from '../agent-insights/QuarloBrand'
import { QuarloApi } from '../quarlo/QuarloApi'
import { QuarloEntitlementsApi } from '../quarlo/QuarloEntitlementsApi'
import type { DescribeOperations } from './Operations'

export const quarlo: DescribeOperations = ({ get }) => {
  const request = { query: '{ __typename }', variables: { state: 'Selangor' } }
  return {
    address: 'quarlo',
    operations: [
      [() => get(QuarloApi).graphql('v2/graphql', request.query, request.variables), 'POST v2/graphql', request]
    ]
  }
}

/** These requests go to the agent-insights service. */
export const quarloEntitlements: DescribeOperations = ({ get, region, agentId }) => ({
  address: 'agent-insights',
  query: { region },
  operations: [
    [
      () => get(QuarloEntitlementsApi).getEntitlements({ agentId, brand: QuarloBrand.Kvo }),
      `GET v1/quarlo/${agentId}/entitlements?agentId=${agentId}&brand=kvo`
    ]
  ]
})
