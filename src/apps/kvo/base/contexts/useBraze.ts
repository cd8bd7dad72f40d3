import type { ContentCard } from '@platform/vendors/messaging'
import { createContext } from 'react'
import { useRequiredContext } from './useRequiredContext'

export interface ContentCards {
  contentCards: ContentCard[]
  /** Number of unread messages. Undefined until they have been counted. */
  notificationBadge?: number
  isLoading: boolean
  refreshCards(): Promise<void>
  loadCachedCards(): Promise<void>
  setContentCards(cards: ContentCard[]): void
  handleDismissCard(id: string): Promise<void>
  handleCardClicked(id: string): Promise<void>
  handleCardViewed(id: string): Promise<void>
  setNotificationBadge(count: number): void
}

export const BrazeContext = createContext<ContentCards | undefined>(undefined)

export const useBraze = () => useRequiredContext(BrazeContext, 'useBraze must be used within a BrazeProvider')
