import { BaseMapper, eventPayLoadIfAny } from './BaseMapper'

export class MediaUploadAnalyticsMapper extends BaseMapper {
  map({ mediaFile, size }: { mediaFile?: { format?: string } | null; size?: number } = {}) {
    const properties = { 'File Format': mediaFile?.format, 'File Size': size || undefined }
    return { ListingId: this.listing?.id, ...eventPayLoadIfAny(properties) }
  }
}
