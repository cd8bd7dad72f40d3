import { AiVideoApi } from '../ai-video/AiVideoApi'
import type { DescribeOperations } from './Operations'

export const aiVideo: DescribeOperations = ({ get, region, agentId, listingId }) => {
  const videos = get(AiVideoApi)
  return {
    address: 'ai-service',
    operations: [
      [() => videos.getVideoGenerationIntent(listingId), `GET v1/aivideo/getVideoGenIntent?listingId=${listingId}`],
      [
        () => videos.updateVideoGenerationIntent(listingId),
        `GET v1/aivideo/updateVideoGenIntent?listingId=${listingId}`,
        undefined,
        { 'cache-control': 'no-cache' }
      ],
      [
        () => videos.analyseImages(listingId, agentId),
        `GET v1/image/analyze?listingId=${listingId}&agentId=${agentId}&region=${region}`
      ]
    ]
  }
}
