import type { TextId } from '../texts/Texts'

export interface ErrorRow {
  statusCode: number
  /** Missing if the message applies to every error with this status. */
  errorCode?: string
  errorTitle?: string
  errorMessage?: string
  /** ID of the message. Takes precedence over `errorMessage`. */
  stringKey?: TextId
}

/** Messages for the service's errors. The first row with the same status and code applies. */
export const ERROR_CODES: readonly ErrorRow[] = [
  { statusCode: 403, errorCode: 'EXPIRY_CUSTOMER', stringKey: 'expired_account_description' },
  { statusCode: 400, errorCode: 'INSUFFICIENT_CREDIT', stringKey: 'error_insufficient_credit' },
  { statusCode: 400, errorCode: 'INSUFFICIENT_IMAGES', stringKey: 'error_insufficient_images' },
  { statusCode: 400, errorCode: 'INVALID_QUOTE', stringKey: 'error_invalid_quote' },
  { statusCode: 400, errorCode: 'INVALID_LISTING_STATUS', stringKey: 'error_listing_changed' },
  { statusCode: 400, errorCode: 'DESCRIPTION_EXCEED_MAX_LENGTH', stringKey: 'error_description_too_long' },
  { statusCode: 400, errorCode: 'DESCRIPTION_CONTAINS_RACIST_WORD', stringKey: 'error_word_not_allowed' },
  { statusCode: 400, errorCode: 'TITLE_EXCEED_MAX_LENGTH', stringKey: 'error_title_too_long' },
  { statusCode: 400, errorCode: 'TITLE_CONTAINS_RACIST_WORD', stringKey: 'error_word_not_allowed' },
  { statusCode: 400, errorCode: 'TOWNSHIP_NOT_ALLOWED', stringKey: 'error_township_not_allowed' },
  { statusCode: 400, errorCode: 'INVALID_LOCATION', stringKey: 'error_invalid_location' },
  { statusCode: 400, errorCode: 'IMAGE_NOT_FOUND', stringKey: 'error_image_not_found' },
  { statusCode: 400, errorCode: 'TOO_MANY_IMAGES', stringKey: 'error_too_many_images' },
  { statusCode: 400, errorCode: 'INVALID_VIDEO', stringKey: 'error_invalid_video' },
  { statusCode: 400, errorCode: 'INCOMPLETE_LISTING', stringKey: 'error_incomplete_listing' },
  { statusCode: 404, errorCode: 'LISTING_NOT_FOUND', stringKey: 'error_listing_not_found' },
  { statusCode: 503, stringKey: 'error_service_unavailable' }
]
