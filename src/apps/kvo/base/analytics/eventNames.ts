import type { MediaClass } from '../constants/media'

// Names of analytics events. Don't change the texts, because reports match them exactly, including spaces and capitals.

type UploadNames = Partial<Record<MediaClass, string>>

interface MediaActions {
  ATTEMPTED: UploadNames
  SUCCESS: UploadNames
  PARTIAL: UploadNames
  FAILURE: UploadNames
  MOVE: Record<'move' | 'moveSuccess' | 'moveFailure', string>
}

/** Names of upload events by stage and media type. An empty name means that no event is sent. */
export const MEDIA_ANALYTICS_ACTIONS: MediaActions = {
  ATTEMPTED: {
    UPHO: 'Photo Upload Attempted',
    UMOV: 'Video Upload Attempted',
    UFLOO: 'Floor Plan Upload Attempted',
    UTOUR: 'Virtual Tour Upload Attempted',
    PPHO: '',
    APHO: ''
  },
  SUCCESS: {
    UPHO: 'Photo Upload Successful',
    UMOV: 'Video Upload Successful',
    UFLOO: 'Floor Plan Upload Successful',
    UTOUR: 'Virtual Tour upload Successful',
    PPHO: '',
    APHO: ''
  },
  PARTIAL: {
    UPHO: 'Photo Upload Partially Successful',
    UMOV: 'Video Upload Partially Successful',
    UFLOO: 'Floor Plan Upload Partially  Successful',
    PPHO: '',
    APHO: ''
  },
  FAILURE: {
    UPHO: 'Photo Upload Failure',
    UMOV: 'Video Upload Failure',
    UFLOO: 'Floor Plan Upload Failure',
    UTOUR: 'Virtual Tour Upload Failure',
    PPHO: '',
    APHO: ''
  },
  MOVE: {
    move: 'Move Media',
    moveSuccess: 'Move Media Success',
    moveFailure: 'Move Media Failure'
  }
}

export const NotificationAnalyticsActions = {
  BellClicked: 'bell_click',
  PageLoading: 'notification_centre_page_loading',
  CardImpression: 'notification_card_impression',
  CardTypesClick: 'notification_type_click',
  CardSettingClick: 'notification_card_setting_click',
  CardMarkedRead: 'notification_card_mark_read',
  CardDelete: 'notification_card_delete',
  CardCTA: 'notification_card_cta',
  CardExpandedSheet: 'notification_card_cta_expanded_sheet'
} as const

/** Sent when the app signs the agent out because the session couldn't be renewed. */
export const OTHERS_AUTO_LOGOUT = 'others_auto_logout'

/** Sent when the agent submits or skips a feedback form. */
export const FEEDBACK_SUBMITTED = 'feedback_submitted'
/** Sent when the agent accepts or closes the prompt that leads to the feedback form. */
export const FEEDBACK_PROMPT_CLICK = 'feedback_prompt_click'

export const PROFILE_VIEW_REWARDS = 'profile_view_rewards'

export const AGENT_FEEDBACK_ALL_REVIEWS = 'agent_feedback_all_reviews'
export const AGENT_FEEDBACK_APPEALED_REVIEWS = 'agent_feedback_appealed_reviews'
export const AGENT_FEEDBACK_SHARE = 'agent_feedback_share'
export const AGENT_FEEDBACK_APPEAL_REVIEW = 'agent_feedback_appeal_review'
export const AGENT_FEEDBACK_REPLY_REVIEW = 'agent_feedback_reply_review'

export const DASHBOARD_CLICK_DRAFT_LISTING = 'dashboard_click_draft_listing'
export const DASHBOARD_CLICK_PAST_LISTING = 'dashboard_click_past_listing'
export const DASHBOARD_CLICK_ACTIVE_LISTING = 'dashboard_click_active_listing'
export const DASHBOARD_CLICK_BOOSTED_LISTING = 'dashboard_click_boosted_listing'
export const DASHBOARD_CLICK_SPOTLIGHT_LISTING = 'dashboard_click_spotlight_listing'
export const DASHBOARD_CLICK_READ_MORE = 'dashboard_click_read_more'
export const DASHBOARD_CLICK_UNTAPPED_OPPORTUNITIES = 'dashboard_click_untapped_opportunities'
export const DASHBOARD_VIEW_UNREAD_MESSAGES = 'dashboard_view_unread_messages'
export const DASHBOARD_VIEW_TOTAL_MESSAGES = 'dashboard_view_total_messages'
export const DASHBOARD_VIEW_ARCHIVED_MESSAGES = 'dashboard_view_archived_messages'
export const DASHBOARD_VIEW_UNREAD_MESSAGES_LABEL = 'Unread messages'
export const DASHBOARD_VIEW_TOTAL_MESSAGES_LABEL = 'Total messages'
export const DASHBOARD_VIEW_ARCHIVED_MESSAGES_LABEL = 'Archived messages'
