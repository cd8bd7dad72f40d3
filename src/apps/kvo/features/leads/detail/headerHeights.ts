/** Height of the lead header, without the phone's top inset. */
export const HEADER_MAX_HEIGHT = 170
export const HEADER_MAX_HEIGHT_NO_LEAD_QUALITY = 120

/** Height of the collapsed header. */
export const HEADER_MIN_HEIGHT = 56
