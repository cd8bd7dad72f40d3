/** What the help message of the listings explains. */
export const MessageType = {
  LastReposted: 'LAST_REPOSTED',
  LastBoosted: 'LAST_BOOSTED',
  LastSpotlighted: 'LAST_SPOTLIGHTED'
} as const
export type MessageType = (typeof MessageType)[keyof typeof MessageType]

/** The balloon in which it stands. */
export const TextBalloonType = { Orange: 'ORANGE', White: 'WHITE', Teal: 'TEAL' } as const
export type TextBalloonType = (typeof TextBalloonType)[keyof typeof TextBalloonType]
