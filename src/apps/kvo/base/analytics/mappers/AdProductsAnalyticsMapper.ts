import { BaseMapper, eventPayLoadOf } from './BaseMapper'

export class AdProductsAnalyticsMapper extends BaseMapper {
  map({ ListingID, NoOfCredits }: { ListingID?: number | string; NoOfCredits?: number } = {}) {
    const properties = { ListingID: ListingID || undefined, NoOfCredits, ...this.source }
    return { ...this.listingBasePayload, ...eventPayLoadOf(properties) }
  }
}
