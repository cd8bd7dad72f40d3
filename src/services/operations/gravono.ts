import { GravonoApi } from '../gravono/GravonoApi'
import type { DescribeOperations } from './Operations'

export const gravono: DescribeOperations = ({ get, profile, agentId }) => {
  const entitlements = get(GravonoApi)
  const own = profile === 'sembrio' ? '&brand=sbo' : ''
  return {
    address: 'gravono',
    operations: [
      [
        () => entitlements.getEntitlements(agentId),
        `GET v1/readonly/agent/entitlements?agentId=${agentId}&productKey=listingCreation${own}`
      ],
      [
        () => entitlements.getEntitlements(agentId, 'marketWatch', 'kvo'),
        `GET v1/readonly/agent/entitlements?agentId=${agentId}&productKey=marketWatch&brand=kvo`
      ]
    ]
  }
}
