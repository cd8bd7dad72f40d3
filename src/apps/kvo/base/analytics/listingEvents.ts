// Names of analytics events. Don't change the texts, because reports match them exactly.

export const OPEN_FILTER = 'open_filter'
export const MANAGE_LISTINGS_EDIT_FILTERS = 'manage_listings_edit_filters'
export const MANAGE_LISTINGS_APPLY_FILTERS = 'manage_listings_apply_filters'
export const MANAGE_LISTINGS_APPLY_SORT = 'manage_listings_apply_sort'
export const MANAGE_LISTINGS_CHANGE_STATUS = 'manage_listings_change_status'
export const MANAGE_LISTINGS_CHANGE_TYPE = 'manage_listings_change_type'
export const SHARE = 'share'
export const BULK_ACTION_INITIATE_DEACTIVATE = 'bulk_action_initiate_deactivate'
export const BULK_ACTION_CONFIRM_DEACTIVATE = 'bulk_action_confirm_deactivate'
export const BULK_ACTION_SUCCESSFUL_DEACTIVATE = 'bulk_action_successful_deactivate'
export const BULK_ACTION_FAILURE_DEACTIVATE = 'bulk_action_failure_deactivate'
export const LISTING_VIEW_LEADS_CLICK = 'listing_view_leads_click'
export const LISTING_SUGGESTION_CLICK = 'listing_suggestion_click'

export const ADPRODUCT_CATEGORY_REPOST = 'ad_product_repost'
export const ADPRODUCT_CATEGORY_BOOST = 'ad_product_boost'
export const ADPRODUCT_CATEGORY_ZEPHRA = 'ad_product_zephra'
export const ADPRODUCT_CATEGORY_SPOTLIGHT = 'ad_product_spotlight'
export const ADPRODUCT_CATEGORY_AUTOREPOST = 'ad_product_auto_repost'

export const ADPRODUCT_CLICK_REPOST_INITIATE = 'click_repost_initiate'
export const ADPRODUCT_CLICK_REPOST_CONFIRM = 'click_repost_confirm'
export const ADPRODUCT_CLICK_BOOST_INITIATE = 'click_boost_initiate'
export const ADPRODUCT_CLICK_BOOST_EDIT = 'click_boost_edit'
export const ADPRODUCT_CLICK_ZEPHRA_INITIATE = 'click_zephra_initiate'
export const ADPRODUCT_CLICK_ZEPHRA_EDIT = 'click_zephra_edit'
export const ADPRODUCT_CLICK_SPOTLIGHT_INITIATE = 'click_spotlight_initiate'
export const ADPRODUCT_CLICK_SPOTLIGHT_EDIT = 'click_spotlight_edit'
export const ADPRODUCT_CLICK_SPOTLIGHT_EDIT_AUTO = 'click_spotlight_edit_auto'
export const ADPRODUCT_CLICK_SCHEDULE_AUTOREPOST = 'click_schedule_auto_repost'

export const ZEPHRA_PRO_EVENT_LABEL = {
  ZEPHRA_PRO_CLICK_LOCKED: 'zephra_pro_click_locked',
  ZEPHRA_PRO_NOTIFY_CLICK: 'zephra_pro_notify_click',
  ZEPHRA_PRO_PROMO_CLICK: 'zephra_pro_promo_click',
  ZEPHRA_PRO_CLICK: 'zephra_pro_click',
  NO_SLOTS_POPUP_CLICK: 'no_slots_popup_click',
  ZEPHRA_PRO_NOW_CLICK: 'zephra_pro_now_click',
  ZEPHRA_PRO_CANCELLED: 'zephra_pro_cancelled',
  ZEPHRA_PRO_CONFIRMED: 'zephra_pro_confirmed',
  AUTO_ZEPHRA_PRO_CANCELLED: 'auto_zephra_pro_cancelled',
  AUTO_ZEPHRA_PRO_CONFIRM: 'auto_zephra_pro_confirm'
} as const

export const ZEPHRA_PRO_POPUP_NAMES = { NO_SLOTS: 'no_slots', ZEPHRA_PRO_DETAILS: 'zephra_pro_details' } as const

// Analytics events of the listing performance, unit insights and project insights screens.
export const Category = {
  Lpi: 'listing_performance_insights',
  UnitInsights: 'unit_insights',
  ProjectInsights: 'project_insights'
} as const
export const Event = Category
export const SegmentActions = {
  LpiPerformanceClick: 'lpi_performance_click',
  GraphqlInteractionFirstTap: 'graph_interaction_first_tap',
  DatePickerClick: 'date_picker_click',
  DatePickerSelection: 'date_picker_selection',
  PriceInsightImpression: 'price_insight_impression',
  ActionClick: 'recommended_action_click',
  AdjustPriceUpdateClick: 'adjust_price_update_click',
  ConfirmAddressPage: 'confirm_address_page',
  UnitInsightsViewAllInsightsButtonClick: 'view_all_insights_button_click',
  ViewAllSimilarUnitsButtonClick: 'view_all_similar_units_button_click',
  ProjectInsightsEditUnitClick: 'edit_unit_click',
  ProjectInsightsEditTransactionTypeClick: 'edit_transaction_type_click'
} as const
export const ActionLabel = {
  Lpi: 'lpi',
  UnitInsightsSearchPageLanding: 'unit_insights_search_page_landing',
  ProjectInsightsSearchPageLanding: 'project_insights_search_page_landing',
  ...SegmentActions
} as const

export const LISTING_RANK_CREDIT_CONSUMED = 'listing_rank_credit_consumed'

export const ADPRODUCT_SET_DURATION = 'set_duration'
export const ADPRODUCT_SCHEDULE_NOW = 'schedule_now'
export const ADPRODUCT_CONFIRM_SUBMIT = 'confirm_submit'
export const ADPRODUCT_CANCEL_SUBMIT = 'cancel_submit'
export const ADPRODUCT_SUBMIT_SUCCESS = 'submit_success'
export const ADPRODUCT_STOP = 'stop'
export const ADPRODUCT_CONFIRM_STOP = 'confirm_stop'
export const ADPRODUCT_CANCEL_STOP = 'cancel_stop'
export const ADPRODUCT_EDIT_TIME = 'edit_time'

// Events of the screen where agents book an ad product and turn its weekly renewal on or off.
export const ADPRODUCT_CLICK_AUTO_SWITCH = 'click_auto_switch'
export const ADPRODUCT_CLICK_BOOST_BOOK = 'click_boost_book'
export const ADPRODUCT_CLICK_BOOST_AUTO_BOOK = 'click_boost_auto_book'
export const ADPRODUCT_CLICK_BOOST_CANCEL_TURN_OFF_AUTOBOOST = 'click_boost_cancel_turn_off_auto'
export const ADPRODUCT_CLICK_BOOST_CANCEL_TURN_ON_AUTOBOOST = 'click_boost_cancel_turn_on_auto'
export const ADPRODUCT_CLICK_BOOST_CONFIRM_TURN_OFF_AUTOBOOST = 'click_boost_confirm_turn_off_auto'
export const ADPRODUCT_CLICK_BOOST_CONFIRM_TURN_ON_AUTOBOOST = 'click_boost_confirm_turn_on_auto'
export const ADPRODUCT_CLICK_ZEPHRA_BOOK = 'click_zephra_book'
export const ADPRODUCT_CLICK_ZEPHRA_AUTO_BOOK = 'click_zephra_auto_book'
export const ADPRODUCT_CLICK_ZEPHRA_CANCEL_TURN_OFF_AUTOZEPHRA = 'click_zephra_cancel_turn_off_auto'
export const ADPRODUCT_CLICK_ZEPHRA_CANCEL_TURN_ON_AUTOZEPHRA = 'click_zephra_cancel_turn_on_auto'
export const ADPRODUCT_CLICK_ZEPHRA_CONFIRM_TURN_OFF_AUTOZEPHRA = 'click_zephra_confirm_turn_off_auto'
export const ADPRODUCT_CLICK_ZEPHRA_CONFIRM_TURN_ON_AUTOZEPHRA = 'click_zephra_confirm_turn_on_auto'
export const ADPRODUCT_CLICK_SPOTLIGHT_BOOK = 'click_spotlight_book'
export const ADPRODUCT_CLICK_SPOTLIGHT_AUTO_BOOK = 'click_spotlight_auto_book'
export const ADPRODUCT_CLICK_CANCEL_TURN_OFF_AUTOSPOTLIGHT = 'click_spotlight_cancel_turn_off_auto'
export const ADPRODUCT_CLICK_CANCEL_TURN_ON_AUTOSPOTLIGHT = 'click_spotlight_cancel_turn_on_auto'
export const ADPRODUCT_CLICK_CONFIRM_TURN_OFF_AUTOSPOTLIGHT = 'click_spotlight_confirm_turn_off_auto'
export const ADPRODUCT_CLICK_CONFIRM_TURN_ON_AUTOSPOTLIGHT = 'click_spotlight_confirm_turn_on_auto'
