import type { ContentCard } from '@platform/messaging'

/** Opening a card, and following its button, both count as reading. */
export const isUnread = ({ clicked, viewed }: ContentCard) => !clicked && !viewed
