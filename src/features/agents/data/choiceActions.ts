import type { Specialization } from '@core/agent-profile/AgentProfile'
import type { Review } from '@service/marketplace-bff/AgentFeedbackApi'
import type { Skill } from '@service/marketplace-bff/AgentProfileApi'
import type { AgentProfileRepository } from './AgentProfileRepository'
import { chosen } from './ids'
import { inOwnLanguage } from './inOwnLanguage'
import { mostSkills } from './mostSkills'
import { withNumericIds } from './storedProfile'

/** Returns the available options, with numeric IDs. */
const catalogueOf = <T extends { id: number }>({ data }: { data?: T[] }) => ({ data: withNumericIds(data, 'id') ?? [] })

export async function getAllLanguages(this: AgentProfileRepository) {
  return catalogueOf(await this.agentProfileApi.getAllLanguages(inOwnLanguage()))
}

export async function fetchAllSkills(this: AgentProfileRepository) {
  return catalogueOf(await this.agentProfileApi.getAllSkills())
}

/** `offered` are the skills to choose from, `seen` those that were ticked at first. */
export function updateSkills(
  this: AgentProfileRepository,
  chosenIds: number[],
  offered: readonly Skill[] = [],
  seen?: readonly number[]
) {
  const send = (skillIds: number[]) =>
    this.thenRefresh(
      () => this.agentProfileApi.updateSkills(skillIds),
      ({ agentSkills }) => {
        const known = [...offered.map(({ id, ...skill }) => ({ skillsId: id, ...skill })), ...(agentSkills ?? [])]
        return { agentSkills: chosen(skillIds, known, ({ skillsId }) => skillsId) }
      }
    )
  return this.parts.sendList('skills', chosenIds, seen, send, Math.max(mostSkills, chosenIds.length))
}

export async function getAllSpecializations(this: AgentProfileRepository) {
  return catalogueOf(await this.agentProfileApi.getAllSpecializations(inOwnLanguage()))
}

export function updateSpecializations(
  this: AgentProfileRepository,
  chosenIds: number[],
  offered: readonly Specialization[] = [],
  seen?: readonly number[]
) {
  return this.parts.sendList('specialisations', chosenIds, seen, specializationIds =>
    this.thenRefresh(
      () => this.agentProfileApi.updateSpecializations(specializationIds),
      ({ services }) => ({ services: chosen(specializationIds, [...offered, ...(services ?? [])], ({ id }) => id) })
    )
  )
}

export function updateRegions(this: AgentProfileRepository, chosenCodes: string[], seen?: readonly string[]) {
  return this.parts.sendList('regions', chosenCodes, seen, regions =>
    this.change(
      () => this.agentOperatesInApi.updateRegions(regions),
      (_, { operatesIn }) => ({ operatesIn: { ...operatesIn, regions: regions.map(code => ({ code })) } })
    )
  )
}

export function updateHdbEstates(this: AgentProfileRepository, chosenCodes: string[], seen?: readonly string[]) {
  return this.parts.sendList('hdbEstates', chosenCodes, seen, hdbEstatesCodes =>
    this.change(
      () => this.agentOperatesInApi.updateHdbEstates(hdbEstatesCodes),
      (answer, { operatesIn }) => {
        const hdbEstates = answer?.data?.hdbEstates?.map(({ description, code }) => ({ name: description, code }))
        return hdbEstates && { operatesIn: { ...operatesIn, hdbEstates } }
      }
    )
  )
}

export function fetchFeaturedReviews(this: AgentProfileRepository, asked: { offset: number }) {
  return this.agentFeedbackApi.getFeaturedReviews(asked)
}

/** `offered` is the selected review. If it has no star rating, the profile is loaded instead. */
export function updateFeaturedReview(this: AgentProfileRepository, chosen: { reviewId: string }, offered?: Review) {
  return this.change(
    () => this.agentFeedbackApi.updateFeaturedReview(chosen),
    () =>
      offered?.overallRating
        ? { featuredReviews: { 'overall-rating': offered.overallRating, reviewText: offered.reviewText } }
        : undefined
  )
}
