interface MediaItem {
  readonly id: number
  readonly caption?: string | null
  readonly statusCode?: string | null
  readonly suspReason?: string | null
  readonly appealComment?: string | null
  readonly appealSent?: boolean | null
  readonly sortOrder: number
  readonly isCover?: boolean | null
}

export interface ImageItem extends MediaItem {
  /** URLs of the photo in small, medium and large size. */
  readonly V150?: string | null
  readonly V350?: string | null
  readonly V550?: string | null
  /** Rotation in degrees. The photos in `V150`, `V350` and `V550` are already rotated by `savedRotationAngle`. */
  readonly rotationAngle?: number | null
  readonly savedRotationAngle?: number | null
}

export interface VideoItem extends MediaItem {
  readonly file?: string | null
  /** Embed code of a video on another site. */
  readonly embed_html?: string | null
  readonly thumb?: string | null
  readonly type?: string | null
  readonly width?: number | null
  readonly height?: number | null
  readonly convertedVideoUrls?: readonly unknown[] | null
  readonly isConverted?: boolean | null
}

/** The draft's cover: a copy of the photo, a reference to the video, or the cover as returned by the server. */
export type MediaCover =
  ImageItem | { readonly mediaType: 'video'; readonly id: number } | Readonly<Record<string, unknown>>
