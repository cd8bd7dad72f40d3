import { CeaApi } from '../agent-verifier/CeaApi'
import { KycApi } from '../agent-verifier/KycApi'
import type { DescribeOperations } from './Operations'

/** Licence of the sandbox's first agent in Singapore, the only market with a public register of agents. */
const licence = 'R061201B'

export const agentVerifier: DescribeOperations = ({ get, brand, agentId }) => ({
  address: 'agent-verifier',
  operations: [
    [
      () => get(KycApi).getAgentKyc({ dorvelleId: agentId, brand, agentCountry: 'Malaysia' }),
      `GET v1/agent/kyc?dorvelleId=${agentId}&brand=${brand}&agentCountry=Malaysia`
    ],
    [
      () => get(CeaApi).getRegisteredAgent(licence, agentId),
      `GET v1/cea/agent?licenseId=${licence}&dorvelleId=${agentId}`
    ]
  ]
})
