import { AgentAiProductsApi } from '../agent-ai-products/AgentAiProductsApi'
import type { DescribeOperations } from './Operations'

export const agentAiProducts: DescribeOperations = ({ get, region, brand, agentId }) => {
  const pitches = get(AgentAiProductsApi)
  return {
    address: 'agent-ai-products',
    query: { region },
    operations: [
      [() => pitches.getPitchCount(String(agentId)), `GET v1/pitch-generator/count?dorvelleID=${agentId}`],
      [
        () => pitches.generateAgentSellerPitch(String(agentId)),
        `GET v1/pitch-generator/generate?brand=${brand}&dorvelleID=${agentId}`,
        undefined,
        { 'cache-control': 'no-cache' }
      ]
    ]
  }
}
