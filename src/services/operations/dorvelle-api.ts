import { CurrencyTypeCode, ProductGroupTypeCode } from '../dorvelle-api/adProductCodes'
import { DorvelleApi } from '../dorvelle-api/DorvelleApi'
import { type DescribeOperations, marketHeaders } from './Operations'

export const dorvelleApi: DescribeOperations = setting => {
  const { get, brand, listingId, projectId } = setting
  const api = get(DorvelleApi)
  const postings = [{ brand, publishKey: 'offer-1' }]
  const payment = { currencyTypeCode: CurrencyTypeCode.UniversalCredit, origin: 'listing-creation-mobile-android' }
  const building = {
    address: 'Palm Residences',
    issueType: 'missing',
    state: 'my-sgr',
    city: 'Klang',
    township: 'Bukit Raja',
    postcode: '41050',
    street: 'Jalan Meru 3',
    remarks: ''
  }
  return {
    address: 'wrapper-listings',
    headers: marketHeaders(setting),
    operations: [
      [() => api.getLocationLevels('300'), 'GET location/levels/300?locale=en&limit=500&t=now'],
      [() => api.getLocationLevels('500', 'a/b'), 'GET location/levels/500?locale=en&limit=500&t=now&parentId=a%2Fb'],
      [() => api.getProjectDetails(projectId), `GET project/project?id=${projectId}&locale=en&t=now`],
      [() => api.getOfferings(listingId), `GET v1/ads-products/offerings?listingId=${listingId}&t=now`],
      [
        () => api.getOfferingsV2(listingId, ProductGroupTypeCode.Activate),
        `GET v2/ads-products/offerings?listingIds=${listingId}&t=now&groupTypeCodes=activate&includeBalance=false`
      ],
      [() => api.publishListing(listingId, postings), `POST v1/listings/${listingId}/publish`, { publishes: postings }],
      [
        () => api.publishListingV2(listingId, { publishes: postings, ...payment }),
        `POST v2/listings/${listingId}/publish`,
        { publishes: postings, ...payment }
      ],
      [
        () => api.repostListingV2(listingId, { reposts: [], ...payment }),
        `POST v2/listings/${listingId}/repost`,
        { reposts: [], ...payment }
      ],
      [
        () => api.reactivateListingV2(listingId, { reactivates: [], ...payment }),
        `POST v2/listings/${listingId}/reactivate`,
        { reactivates: [], ...payment }
      ],
      [() => api.postBuildingRequest(building), 'POST v1/location/building-request', building]
    ]
  }
}
