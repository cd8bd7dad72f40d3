import type { ContentCard } from '@platform/vendors/messaging'

export interface NotificationRecord {
  id: string
  title?: string
  description?: string
  /** URL of an image. */
  image?: string
  deeplink?: string
  /** Unix time, in seconds. */
  timestamp?: number
  clicked: boolean
  /** A short label below the text. */
  domain?: string
  extras: NonNullable<ContentCard['extras']>
}

export const toNotification = (card: ContentCard): NotificationRecord => ({
  id: card.id,
  title: card.title,
  description: card.cardDescription,
  image: card.image,
  deeplink: card.url,
  timestamp: card.created,
  clicked: card.clicked === true,
  domain: card.extras?.domain,
  extras: card.extras ?? {}
})
