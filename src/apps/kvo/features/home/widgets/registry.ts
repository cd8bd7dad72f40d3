import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { ComponentType } from 'react'
import { Announcement, AnnouncementEmpty } from './Announcement'
import { Insight, InsightEmpty } from './Insight'
import { LeadManagement, LeadManagementEmpty } from './LeadManagement'
import { ListingCount } from './ListingCount'
import { ListingCountEmpty } from './ListingCountEmpty'
import {
  MessageCounts,
  MessageCountsNoActiveListing,
  MessageCountsNoMessageMYID,
  MessageCountsNoMessageSG,
  MessageCountsNoMessageTH
} from './MessageCounts'
import { PendingPayment } from './PendingPayment'
import { CustomWidgetOne, CustomWidgetTwo, ImageBannerWidgetTypeOne } from './pictures'
import { Subscription, SubscriptionEmpty } from './Subscription'

/** Loaded lazily, because this widget needs an HTML parser, and few agents ever see it. */
const Outage = lazyComponent(async () => (await import('./Outage')).Outage, undefined, { isUnseen: true })

/** Widget components by the name that the dashboard service uses. */
// biome-ignore lint/suspicious/noExplicitAny: each widget has its own props
export const registry: Record<string, ComponentType<any>> = {
  Announcement,
  AnnouncementEmpty,
  CustomWidgetOne,
  CustomWidgetTwo,
  ImageBannerWidgetTypeOne,
  Insight,
  InsightEmpty,
  LeadManagement,
  LeadManagementEmpty,
  ListingCount,
  ListingCountEmpty,
  MessageCounts,
  MessageCountsNoActiveListing,
  MessageCountsNoMessageMYID,
  MessageCountsNoMessageSG,
  MessageCountsNoMessageTH,
  Outage,
  PendingPayment,
  Subscription,
  SubscriptionEmpty
}
