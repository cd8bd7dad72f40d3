import { succeededOr } from '@core/results/Result'
import { PreviewApi } from '../preview/PreviewApi'
import type { DescribeOperations } from './Operations'

export const previews: DescribeOperations = ({ get, brand, region, listingId }) => {
  const prefix = region === 'th' ? 'en/' : ''
  const request = { listingId, locale: 'en', previewPath: '/listing-preview/{{listingId}}', marketplace: brand }
  return {
    address: brand === 'sbo' ? 'sembrio-web' : 'marketplace-web',
    isAnonymous: true,
    operations: [
      [
        async () => fetch(succeededOr(get(PreviewApi).generatePreviewUrl(request), '')),
        `GET ${prefix}listing-preview/${listingId}`
      ]
    ]
  }
}
