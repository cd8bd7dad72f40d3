import { MessageType } from '../../../stores/ad-products/helpMessages'

const texts = {
  [MessageType.LastReposted]: {
    title: 'listing.help_message_repost_title',
    description: 'listing.help_message_repost_description'
  },
  [MessageType.LastBoosted]: {
    title: 'listing.help_message_boost_title',
    description: 'listing.help_message_boost_description'
  },
  [MessageType.LastSpotlighted]: {
    title: 'listing.help_message_spotlight_title',
    description: 'listing.help_message_spotlight_description'
  }
} as const

/** Returns the text IDs of a help message, or undefined for a type without one. */
export const getNotificationHelpMessageTextIds = (type: string | null) =>
  type && Object.hasOwn(texts, type) ? texts[type as MessageType] : undefined
