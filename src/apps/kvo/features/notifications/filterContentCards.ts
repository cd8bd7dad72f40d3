import type { ContentCard } from '@platform/vendors/messaging'
import { COUNTRY } from '../../base/constants/build'

export const MAX_TITLE_LENGTH = 40
export const MAX_DESCRIPTION_LENGTH = 450
export const MAX_DESCRIPTION_TRUNCATED_LENGTH = 80
export const MAX_BUTTON_TEXT_LENGTH = 20
export const NOTIFICATION_WIDGET_TYPE = 'dorvelle_notifications_center'
export const NOTIFICATION_BU = 'dorvelle'

const behaviours = ['newtab', 'redirect']

/**
 * Returns whether the card's button has a text, a link and a valid way to open it. A card without a button is valid.
 */
function isValidButtonBehaviour({ url, extras }: ContentCard): boolean {
  const { button1Label, button1Behaviour } = extras ?? {}
  if (!button1Label && !button1Behaviour) return true
  return !!url && !!button1Label && behaviours.includes(button1Behaviour ?? '')
}

function isForNotificationCentre(card: ContentCard): boolean {
  const { title, cardDescription, created, dismissed } = card
  const extras = card.extras ?? {}
  return (
    !!title &&
    !!cardDescription &&
    !!created &&
    !!extras.mobileIcon &&
    title.length <= MAX_TITLE_LENGTH &&
    cardDescription.length <= MAX_DESCRIPTION_LENGTH &&
    (extras.button1Label ?? '').length <= MAX_BUTTON_TEXT_LENGTH &&
    isValidButtonBehaviour(card) &&
    !dismissed &&
    extras.widgetType === NOTIFICATION_WIDGET_TYPE &&
    extras.bu === NOTIFICATION_BU &&
    extras.marketplace === COUNTRY
  )
}

const sortCompareFunction = (one: ContentCard, other: ContentCard) =>
  Number(!!other.pinned) - Number(!!one.pinned) || (other.created ?? 0) - (one.created ?? 0)

/** Returns the cards for the notification centre, in display order. The service also sends cards for other places. */
export const filterContentCards = (cards: readonly ContentCard[]): ContentCard[] =>
  cards.filter(isForNotificationCentre).sort(sortCompareFunction)
