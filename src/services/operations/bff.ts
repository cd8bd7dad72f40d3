import { BffApi } from '../bff/BffApi'
import type { DescribeOperations } from './Operations'

export const bff: DescribeOperations = ({ get, region, brand, agentId, listingId, agentMediaId }) => {
  const api = get(BffApi)
  const html = 'https://youtu.be/dQw4w9WgXcQ'
  const modifiedFile = { uri: 'file:///me.jpg', name: 'me.jpg', type: 'image/jpeg' }
  return {
    address: 'bff',
    query: { region },
    operations: [
      [
        () => api.fetchProducts({ agentId: '7', listingId: String(listingId), region, locale: 'th' }),
        `GET v1/products?agent_id=7&listing_id=${listingId}&region=${region}&locale=th`
      ],
      [
        () => api.fetchListingManagement(listingId, 'th', 'en'),
        `GET v1/listingManagement/${listingId}?region=th&locale=en`
      ],
      [
        () => api.fetchUnifiedListingManagement(listingId, 'my', 'en', brand),
        `GET v5/listings/${listingId}?region=my&locale=en&brand=${brand}`
      ],
      [() => api.validateEmbedMediaURL(html), 'POST v1/linked-media/validate', { html }],
      [() => api.validateLinkedMedia({ html }), 'POST v1/linked-media/validate', { html }],
      [() => api.getUserData(), 'GET users/me'],
      [() => api.getMediaById(agentMediaId), `GET v1/media/${agentMediaId}`],
      [
        () => api.cropMedia(agentMediaId, { modifiedFile, agentId }),
        `POST v1/media/crop/${agentMediaId}`,
        { modifiedFile: '(file)', agentId: String(agentId) }
      ]
    ]
  }
}
