export const NOOP = () => {}

/** Shown in place of a missing value. */
export const NO_STRING_AVAILABLE = 'N/A'

export const MESSAGE_US_CHAR_LIMIT = 200
export const ADD_CAPTION_CHAR_LIMIT = 90

/** How long a snackbar stays, in ms. */
export enum SnackbarDuration {
  DurationShort = 2000,
  DurationLong = 3500,
  /** Duration for messages that take longer to read. */
  DurationToRead = 8000
}

export const ThemeType = { Default: 'default' } as const

/** Keys in `asyncStore`. */
export const AGENT_SESSION_COUNT = 'AGENT_SESSION_COUNT'
export const DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN = 'DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN'

/** How long loaded data counts as fresh when the agent returns to the app, in ms. */
export const FRESHNESS = 10_000
