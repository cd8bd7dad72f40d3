import { DEFAULT_DAILY_APPEARANCE_SEARCH, DEFAULT_PRIORITY_CONFIG_DATA } from './campaignTerms'

export type PriorityKey = 'low' | 'medium' | 'high' | 'highest'

/** Settings, limits and prices of a promoted-listing campaign, in the form that the campaign screens use. */
export interface CampaignConfig {
  priorityIndex: number
  price: number
  promo: number
  /** Price per thousand impressions. */
  cpm: number
  minBudget: number
  maxBudget: number
  /** Daily budget, in credits. */
  budgetValue: number
  dailyAppearanceSearch: string
  /** Duration of the campaign, in days. */
  duration: number
  priorityLabel: string
}

export const DEFAULT_CAMPAIGN_CONFIG: CampaignConfig = {
  priorityIndex: 1,
  price: 1,
  promo: 0,
  cpm: 1,
  minBudget: 1,
  maxBudget: 10,
  budgetValue: 5,
  dailyAppearanceSearch: DEFAULT_DAILY_APPEARANCE_SEARCH,
  duration: 3,
  priorityLabel: 'high'
}

export interface CampaignSettings {
  /** Daily budget, in credits. */
  budget: number
  priority: string
  /** Duration of the campaign, in days. */
  duration: number
}

interface BudgetRange {
  min: number
  max: number
}

interface PriorityOffer {
  key: string
  price: number
  promo: number
  dailyAppearanceSearch?: number
}

export interface CampaignConfigResponse {
  defaults: { cpm?: number | null; priority: string; duration?: number | null }
  priorities?: readonly PriorityOffer[] | null
  /** Limits of the daily budget, by type of credits. */
  budgets?: { ad?: BudgetRange | null; prime?: BudgetRange | null } | null
}

/**
 * Returns a listing's default campaign. If the response has no budget limits, the default limits are extended to
 * include all `budgets`.
 */
export function getDefaultCampaignConfig(
  response: CampaignConfigResponse,
  hasAdCredits: boolean,
  budgets: readonly number[] = []
): CampaignConfig {
  const { defaults, priorities } = response
  const steps: readonly PriorityOffer[] = priorities ?? DEFAULT_PRIORITY_CONFIG_DATA
  const priorityIndex = steps.findIndex(({ key }) => key === defaults.priority)
  const selectedStep = steps[priorityIndex]
  const cpm = defaults.cpm ?? DEFAULT_CAMPAIGN_CONFIG.cpm
  const { minBudget, maxBudget } = DEFAULT_CAMPAIGN_CONFIG
  const { min, max } = response.budgets?.[hasAdCredits ? 'ad' : 'prime'] ?? {
    min: Math.min(minBudget, cpm, ...budgets),
    max: Math.max(maxBudget, cpm, ...budgets)
  }
  return {
    priorityIndex: selectedStep ? priorityIndex : DEFAULT_CAMPAIGN_CONFIG.priorityIndex,
    price: selectedStep?.price ?? DEFAULT_CAMPAIGN_CONFIG.price,
    promo: selectedStep?.promo ?? DEFAULT_CAMPAIGN_CONFIG.promo,
    cpm,
    minBudget: min,
    maxBudget: max,
    budgetValue: Math.min(max, Math.max(min, cpm)),
    dailyAppearanceSearch: String(selectedStep?.dailyAppearanceSearch ?? DEFAULT_CAMPAIGN_CONFIG.dailyAppearanceSearch),
    duration: defaults.duration ?? DEFAULT_CAMPAIGN_CONFIG.duration,
    priorityLabel: selectedStep?.key ?? DEFAULT_CAMPAIGN_CONFIG.priorityLabel
  }
}

/**
 * Applies the agent's settings to the default config, and scales the number of impressions with the budget. If the
 * response has no budget limits, `budget` and `runningBudget` are always allowed.
 */
export function getSelectedCampaignConfig(
  response: CampaignConfigResponse,
  hasAdCredits: boolean,
  { budget, priority, duration }: CampaignSettings,
  runningBudget = budget
): CampaignConfig {
  const offered = { ...response, defaults: { ...response.defaults, priority } }
  const config = getDefaultCampaignConfig(offered, hasAdCredits, [budget, runningBudget])
  const budgetValue = Math.min(config.maxBudget, Math.max(config.minBudget, budget))
  const appearances = (Number(config.dailyAppearanceSearch) * budgetValue) / config.budgetValue
  return { ...config, budgetValue, duration, dailyAppearanceSearch: String(Math.round(appearances)) }
}

export const settingsOf = ({ budgetValue, priorityLabel, duration }: CampaignConfig): CampaignSettings => ({
  budget: budgetValue,
  priority: priorityLabel,
  duration
})
