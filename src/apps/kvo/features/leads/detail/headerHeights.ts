/** Height of the expanded lead header. Doesn't include the top safe area inset. */
export const HEADER_MAX_HEIGHT = 170
export const HEADER_MAX_HEIGHT_NO_LEAD_QUALITY = 120

/** Height of the collapsed header. */
export const HEADER_MIN_HEIGHT = 56
