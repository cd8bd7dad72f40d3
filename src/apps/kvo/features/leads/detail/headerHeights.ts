/** Of the open lead's header, below what stands above it on the phone. */
export const HEADER_MAX_HEIGHT = 170
export const HEADER_MAX_HEIGHT_NO_LEAD_QUALITY = 120

/** What stays when the header is collapsed. */
export const HEADER_MIN_HEIGHT = 56
