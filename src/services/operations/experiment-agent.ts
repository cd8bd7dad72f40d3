import { ChatGptApi } from '../experiment-agent/ChatGptApi'
import type { DescribeOperations } from './Operations'

export const experimentAgent: DescribeOperations = ({ get, agentId }) => {
  const api = get(ChatGptApi)
  const request = {
    saleType: 'RENT',
    bedroom: 2,
    address: '',
    amenities: 'subway_station,school,supermarket,shopping_mall',
    diversityFriendly: true,
    selectedFeatures: ['BALCONY']
  }
  const text = { headline: 'Near the park', description: 'Two bright bedrooms' }
  return {
    address: 'experiment-agent',
    operations: [
      [
        () => api.generateDescription(request, agentId),
        `POST v1/chatgpt/listing-description?agentId=${agentId}`,
        request
      ],
      [
        () => api.generateAlternateDescription(text, agentId),
        `POST v1/chatgpt/modify-headline-description?agentId=${agentId}`,
        text
      ],
      [() => api.getAttemptDetail(agentId), `GET v1/chatgpt/attempt-details?agentId=${agentId}`]
    ]
  }
}
