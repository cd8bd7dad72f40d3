import { openExternally } from '@platform/links/outsideLinks'
import type { ContentCard } from '@platform/vendors/messaging'
import { openCTA } from '../../../kit/links/openCTA'
import { isUnread } from '../isUnread'
import type { NotificationItem } from './NotificationItem'

/** Returns the action of a card's button. Undefined if its link is invalid, which hides the button. */
function ctaActionOf({ url = '', extras = {} }: ContentCard): (() => void) | undefined {
  if (extras.button1Behaviour !== 'newtab') return () => openCTA(url)
  return /^https?:\/\//i.test(url) ? () => void openExternally(url) : undefined
}

export function toNotificationItem(card: ContentCard): NotificationItem {
  const { id, title = '', cardDescription = '', created = 0, clicked, viewed, extras = {} } = card
  const onPress = ctaActionOf(card)
  return {
    id,
    notRead: isUnread(card),
    clicked: !!clicked,
    viewed: !!viewed,
    icon: extras.mobileIcon,
    label: extras.label,
    title,
    description: cardDescription,
    created,
    callToAction: extras.button1Label && onPress ? { label: extras.button1Label, onPress } : undefined
  }
}
