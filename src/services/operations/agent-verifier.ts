import { KycApi } from '../agent-verifier/KycApi'
import type { DescribeOperations } from './Operations'

export const agentVerifier: DescribeOperations = ({ get, brand, agentId }) => ({
  address: 'agent-verifier',
  operations: [
    [
      () => get(KycApi).getAgentKyc({ dorvelleId: agentId, brand, agentCountry: 'Malaysia' }),
      `GET v1/agent/kyc?dorvelleId=${agentId}&brand=${brand}&agentCountry=Malaysia`
    ]
  ]
})
