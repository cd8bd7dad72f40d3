export const ValidationError = {
  Emoji: 'emoji',
  ContactInfo: 'contact_info',
  Racial: 'racial',
  SaveFailed: 'save_failed'
} as const
export type ValidationError = (typeof ValidationError)[keyof typeof ValidationError]

/** Error message if the service finds racist words in a pitch. */
export const SELLER_PITCH_RACIST_ERROR = 'seller_pitch_racist_error'

const emoji =
  /[\u2600-\u27BF\u{1F1E0}-\u{1F1FF}\u{1F300}-\u{1F3FF}\u{1F400}-\u{1F64F}\u{1F680}-\u{1F6FF}\u{1F900}-\u{1FAFF}]|\u200D|\u20E3|[\uFE00-\uFE0F]|[\u{E0020}-\u{E007F}]/u

const contactDetails = [
  /[\w.%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}/,
  // Phone numbers. Also matches years like 2019-2024, so the error message says how to write them.
  /\+?\d[\d\s-]{7,12}\d/,
  /(?:https?:\/\/|www\.)\S+/i,
  /[a-z0-9-]+\.(?:com|org|net|sg|my|io|co)/i,
  /(?:wa\.me|line\.me|lin\.ee|wasap\.my)\/\S+/i
]

/** Returns what isn't allowed in the text of a pitch to sellers, or undefined if the text is valid. */
export function validateSellerPitch(text: string): ValidationError | undefined {
  if (emoji.test(text)) return ValidationError.Emoji
  return contactDetails.some(pattern => pattern.test(text)) ? ValidationError.ContactInfo : undefined
}

export const mapSellerPitchExceptionToValidationError = (message: string): ValidationError =>
  message === SELLER_PITCH_RACIST_ERROR ? ValidationError.Racial : ValidationError.SaveFailed
