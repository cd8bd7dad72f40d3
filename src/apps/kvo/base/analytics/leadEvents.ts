// Names of analytics events. Don't change the texts, because reports match them exactly.

export const LEAD_MANAGEMENT_FILTER_SEARCH = 'lead_management_filter_search'
export const LEAD_MANAGEMENT_CONTACT_CTA = 'lead_management_contact_cta'
export const LEAD_MANAGEMENT_DETAILS_CTA = 'lead_management_details_cta'
export const LEAD_MANAGEMENT_DETAILS_OTHER_CTA = 'lead_management_details_other_cta'
