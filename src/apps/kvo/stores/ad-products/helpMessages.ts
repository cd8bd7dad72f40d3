/** Topics of the help message in "My listings". */
export const MessageType = {
  LastReposted: 'LAST_REPOSTED',
  LastBoosted: 'LAST_BOOSTED',
  LastSpotlighted: 'LAST_SPOTLIGHTED'
} as const
export type MessageType = (typeof MessageType)[keyof typeof MessageType]

/** Colours of the help message. */
export const TextBalloonType = { Orange: 'ORANGE', White: 'WHITE', Teal: 'TEAL' } as const
export type TextBalloonType = (typeof TextBalloonType)[keyof typeof TextBalloonType]
