import { BaseMapper, eventPayLoadOf } from './BaseMapper'

export class ZephraProAnalyticsMapper extends BaseMapper {
  map(
    plan: {
      plan_locked?: boolean
      plan_name?: string
      plan_credits?: number
      is_new?: boolean
      slots_left?: number
      credits?: number
      status?: string
      popup_name?: string
    } = {}
  ) {
    const properties = {
      ...this.listingProperties,
      plan_locked: plan.plan_locked || undefined,
      plan_name: plan.plan_name || undefined,
      plan_credits: plan.plan_credits || undefined,
      is_new: plan.is_new || undefined,
      slots_left: plan.slots_left || undefined,
      credits: plan.credits,
      status: plan.status || undefined,
      popup_name: plan.popup_name || undefined
    }
    return { ...this.listingBasePayload, ...eventPayLoadOf(properties) }
  }
}
