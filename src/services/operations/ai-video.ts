import { AiVideoApi } from '../ai-video/AiVideoApi'
import type { DescribeOperations } from './Operations'

export const aiVideo: DescribeOperations = ({ get, region, agentId, listingId }) => {
  const videos = get(AiVideoApi)
  return {
    address: 'ai-service',
    operations: [
      [() => videos.getVideoGenerationIntent(listingId), `GET v1/aivideo/getVideoGenIntent?listingId=${listingId}`],
      [
        () => videos.analyseImages(listingId, agentId),
        `GET v1/image/analyze?listingId=${listingId}&agentId=${agentId}&region=${region}`
      ]
    ]
  }
}

export const aiVideoRequests: DescribeOperations = ({ get, listingId }) => ({
  address: 'ai-service',
  headers: { 'cache-control': 'no-cache' },
  operations: [
    [
      () => get(AiVideoApi).updateVideoGenerationIntent(listingId),
      `GET v1/aivideo/updateVideoGenIntent?listingId=${listingId}`
    ]
  ]
})
