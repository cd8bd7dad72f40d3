import type { Sandbox } from '@sandbox/createSandbox'
import { openProfileApp, type ProfileDesk, profileScenario } from '@sandbox/testing/openProfileApp'
import { testWithFaults } from '@sandbox/testing/testWithFaults'
import {
  getFeaturedReviewsActionAtom,
  getFeaturedReviewsResultAtom,
  updateFeaturedReviewAtoms
} from './featured-review/featuredReviewAtoms'
import {
  getAllActiveListingsActionAtom,
  getAllActiveListingsResultAtom
} from './highlighted-listings/allActiveListingsAtoms'
import { updateHighlightedListingsAtoms } from './highlighted-listings/updateHighlightedListingsAtoms'
import { setJobTitleAtoms } from './job-title/jobTitleAtoms'
import { skillsResultAtom, updateSkillsAtoms } from './skills/skillsAtoms'
import { specialisationsResultAtom, updateSpecializationsAtoms } from './specialisations/specialisationsAtoms'

async function begin(sandbox: Sandbox) {
  const desk = await openProfileApp(sandbox)
  desk.store.set(getAllActiveListingsActionAtom, {})
  await Promise.all([desk.open(skillsResultAtom), desk.open(specialisationsResultAtom)])
  desk.store.set(getFeaturedReviewsActionAtom, { offset: 0 })
  await Promise.all([desk.open(getAllActiveListingsResultAtom), desk.open(getFeaturedReviewsResultAtom)])
  return desk
}

const act = (work: (desk: ProfileDesk) => Promise<unknown>, change: string) =>
  profileScenario(work, [`${change} #1: done, but not answered`], { begin })

testWithFaults(
  'skills',
  act(
    ({ send }) => send(updateSkillsAtoms, { skillIds: [1, 2, 7] }),
    'PUT /marketplace-bff/bff/agent/agent-profile/skills/update'
  )
)

testWithFaults(
  'specialisations',
  act(
    ({ send }) => send(updateSpecializationsAtoms, { specializationIds: [1, 2] }),
    'PUT /marketplace-bff/bff/agent/agent-profile/specializations/update'
  )
)

testWithFaults(
  'highlighted listings',
  act(async ({ open, send, found }) => {
    const seen = found.highlightedListings!.map(({ id }) => id)
    const other = (await open(getAllActiveListingsResultAtom)).find(({ id }) => !seen.includes(id))!
    await send(updateHighlightedListingsAtoms, { listingIds: [...seen.slice(1), other.id] }, seen)
  }, 'PUT /marketplace-bff/bff/agent-profile/highlighted-listings/update')
)

testWithFaults(
  'the chosen review',
  act(async ({ open, send, agentId }) => {
    const reviewId = `review-${agentId}-2`
    const { data } = await open(getFeaturedReviewsResultAtom)
    const offered = data.reviews?.find(({ id }) => id === reviewId)
    await send(updateFeaturedReviewAtoms, { reviewId }, offered)
  }, 'PATCH /marketplace-bff/bff/agent-feedback/reviews/review-N-2/featured')
)

testWithFaults(
  'job title',
  act(({ send }) => send(setJobTitleAtoms, 'Director'), 'PATCH /marketplace-bff/bff/agent-profile/update')
)
