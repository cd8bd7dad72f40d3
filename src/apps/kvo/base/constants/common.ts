export const NOOP = () => {}

/** Shown where a value is missing. */
export const NO_STRING_AVAILABLE = 'N/A'

export const MESSAGE_US_CHAR_LIMIT = 200
export const ADD_CAPTION_CHAR_LIMIT = 90

/** For how many milliseconds a snackbar stays. */
export enum SnackbarDuration {
  DurationShort = 2000,
  DurationLong = 3500,
  /** For what has to be read to its end. */
  DurationToRead = 8000
}

export const ThemeType = { Default: 'default' } as const

/** Keys of the asynchronous store. */
export const AGENT_SESSION_COUNT = 'AGENT_SESSION_COUNT'
export const DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN = 'DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN'

/** In milliseconds: whoever comes back to the app finds what was read so shortly before. */
export const FRESHNESS = 10_000
