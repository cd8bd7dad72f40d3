import type { Specialization } from '@core/agent-profile/AgentProfile'
import type { Review } from '@service/marketplace-bff/AgentFeedbackApi'
import type { Skill } from '@service/marketplace-bff/AgentProfileApi'
import type { AgentProfileRepository } from './AgentProfileRepository'
import { pickByIds } from './ids'
import { localeQuery } from './localeQuery'
import { maxSkills } from './maxSkills'
import { withNumericIds } from './storedProfile'

/** Returns the available options, with numeric IDs. */
const withNumericOptionIds = <T extends { id: number }>({ data }: { data?: T[] }) => ({
  data: withNumericIds(data, 'id') ?? []
})

export async function getAllLanguages(this: AgentProfileRepository) {
  return withNumericOptionIds(await this.agentProfileApi.getAllLanguages(localeQuery()))
}

export async function fetchAllSkills(this: AgentProfileRepository) {
  return withNumericOptionIds(await this.agentProfileApi.getAllSkills())
}

/**
 * Saves the agent's skills. `options` are all available skills, `original` the IDs that were ticked when the screen
 * opened.
 */
export function updateSkills(
  this: AgentProfileRepository,
  selectedIds: number[],
  options: readonly Skill[] = [],
  original?: readonly number[]
) {
  const send = (skillIds: number[]) =>
    this.changeThenRefresh(
      () => this.agentProfileApi.updateSkills(skillIds),
      ({ agentSkills }) => {
        const known = [...options.map(({ id, ...skill }) => ({ skillsId: id, ...skill })), ...(agentSkills ?? [])]
        return { agentSkills: pickByIds(skillIds, known, ({ skillsId }) => skillsId) }
      }
    )
  return this.parts.sendList('skills', selectedIds, original, send, Math.max(maxSkills, selectedIds.length))
}

export async function getAllSpecializations(this: AgentProfileRepository) {
  return withNumericOptionIds(await this.agentProfileApi.getAllSpecializations(localeQuery()))
}

export function updateSpecializations(
  this: AgentProfileRepository,
  selectedIds: number[],
  options: readonly Specialization[] = [],
  original?: readonly number[]
) {
  return this.parts.sendList('specialisations', selectedIds, original, specializationIds =>
    this.changeThenRefresh(
      () => this.agentProfileApi.updateSpecializations(specializationIds),
      ({ services }) => ({ services: pickByIds(specializationIds, [...options, ...(services ?? [])], ({ id }) => id) })
    )
  )
}

export function updateRegions(this: AgentProfileRepository, selectedCodes: string[], original?: readonly string[]) {
  return this.parts.sendList('regions', selectedCodes, original, regions =>
    this.change(
      () => this.agentOperatesInApi.updateRegions(regions),
      (_, { operatesIn }) => ({ operatesIn: { ...operatesIn, regions: regions.map(code => ({ code })) } })
    )
  )
}

export function updateHdbEstates(this: AgentProfileRepository, selectedCodes: string[], original?: readonly string[]) {
  return this.parts.sendList('hdbEstates', selectedCodes, original, hdbEstatesCodes =>
    this.change(
      () => this.agentOperatesInApi.updateHdbEstates(hdbEstatesCodes),
      (response, { operatesIn }) => {
        const hdbEstates = response?.data?.hdbEstates?.map(({ description, code }) => ({ name: description, code }))
        return hdbEstates && { operatesIn: { ...operatesIn, hdbEstates } }
      }
    )
  )
}

export function fetchFeaturedReviews(this: AgentProfileRepository, query: { offset: number }) {
  return this.agentFeedbackApi.getFeaturedReviews(query)
}

/**
 * Saves which review is featured in the profile. If `selectedReview` has no star rating, reloads the profile
 * afterwards.
 */
export function updateFeaturedReview(
  this: AgentProfileRepository,
  selection: { reviewId: string },
  selectedReview?: Review
) {
  return this.change(
    () => this.agentFeedbackApi.updateFeaturedReview(selection),
    () =>
      selectedReview?.overallRating
        ? { featuredReviews: { 'overall-rating': selectedReview.overallRating, reviewText: selectedReview.reviewText } }
        : undefined
  )
}
