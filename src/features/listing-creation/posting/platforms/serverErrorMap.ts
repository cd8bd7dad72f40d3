import type { DenialReasonType } from '@service/dorvelle-api/DenialReasonType'
import type { TextKey } from '../../texts/useTexts'

/**
 * Text keys of the error messages, by the reason why a marketplace rejects a listing. Reasons with an empty string
 * don't prevent posting.
 */
export const serverErrorMap: Record<DenialReasonType, TextKey | ''> = {
  VIOLATED_LISTING_STATUS_STATE: 'platform_posting_error_violated_listing_status',
  INSUFFICIENT_BALANCE: 'platform_posting_error_insufficient_balance',
  INSUFFICIENT_LISTING_QUOTA: 'platform_posting_error_insufficient_listing_quota',
  LISTING_NOT_FOUND: 'platform_posting_error_listing_not_found',
  PRODUCT_OFFERING_NOT_FOUND: 'platform_posting_error_product_offering_not_found',
  BILLING_INFO_NOT_FOUND: 'platform_posting_error_billing_info_not_found',
  VARIABLE_PRICING_INFO_NOT_FOUND: 'platform_posting_error_variable_pricing_info_not_found',
  LISTING_QUOTA_NOT_FOUND: 'platform_posting_error_listing_quota_not_found',
  PUBLISH_KEY_NOT_FOUND: 'platform_posting_error_publish_key_not_found',
  PRODUCT_OFFERING_FETCH_FAILED: 'platform_posting_error_product_offering_fetch_failed',
  LISTING_FETCH_FAILED: 'platform_posting_error_listing_fetch_failed',
  BILLING_INFO_FETCH_FAILED: 'platform_posting_error_billing_info_fetch_failed',
  VARIABLE_PRICING_INFO_FETCH_FAILED: 'platform_posting_error_variable_pricing_info_fetch_failed',
  LISTING_QUOTA_INFO_FETCH_FAILED: 'platform_posting_error_listing_quota_info_fetch_failed',
  PUBLISH_KEY_CONSUMPTION_FAILED: 'platform_posting_error_publish_key_consumption_failed',
  REPOST_PUBLISH_FAILED: 'platform_posting_error_repost_publish_failed',
  NO_PERMISSION_TO_ACCESS_RESOURCE: 'platform_posting_error_no_permission',
  INVALID_USER_ID: 'platform_posting_error_invalid_user_id',
  PUBLISH_KEY_MISMATCHED: 'platform_posting_error_publish_key_mismatched',
  INVALID_PUBLISH_KEY: 'platform_posting_error_invalid_publish_key',
  QUOTE_EXPIRED: 'platform_posting_error_quote_expired',
  PUBLISH_KEY_IS_USED: 'platform_posting_error_publish_key_is_used',
  AGENT_LISTING_LIMIT_EXCEEDED: 'platform_posting_error_agent_listing_limit_exceeded',
  STATE_GROUP_MISMATCH: 'preview_error_state_group_mismatch_description',
  BALANCE_INFO_NOT_REQUESTED: '',
  LISTING_NOT_ACTIVE: ''
}

/** Returns whether the error may go away if the agent tries again. */
export const isTemporary = (error: TextKey | '') =>
  /_(fetch_failed|publish_failed|publish_key|quote_expired|listing_not_found)/.test(error)
