import { BaseMapper } from './BaseMapper'

interface LeadDetails {
  /** Name of the button that the agent pressed to contact the enquirer. */
  ctaOnClick?: string
  /** Name of the pressed button, if it doesn't contact the enquirer. */
  otherCtaOnClick?: string
  source?: string
  timesEnquired?: number
  leadId?: number | string
  leadCreatedTime?: number | string
  lastInterestShown?: number | string
  leadQuality?: string
  email?: string
  via?: string
}

/** Unlike other mappers, returns the properties as an object, not as JSON. */
export class LeadDetailsAnalyticMapper extends BaseMapper {
  map({ ctaOnClick, otherCtaOnClick, ...lead }: LeadDetails) {
    return {
      eventData: {
        ...(ctaOnClick && { cta: ctaOnClick }),
        ...(otherCtaOnClick && { other_cta: otherCtaOnClick }),
        source: lead.source,
        enquirer_times: lead.timesEnquired,
        lead_id: lead.leadId,
        time_created: lead.leadCreatedTime,
        last_interest_shown: lead.lastInterestShown,
        lead_quality: lead.leadQuality,
        email: lead.email,
        via: lead.via
      }
    }
  }
}
