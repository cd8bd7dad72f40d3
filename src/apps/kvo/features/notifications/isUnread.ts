import type { ContentCard } from '@platform/vendors/messaging'

/** A card counts as read once it has been opened, or its button pressed. */
export const isUnread = ({ clicked, viewed }: ContentCard) => !clicked && !viewed
