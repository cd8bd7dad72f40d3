import { AgentAiProductsApi } from '@service/agent-ai-products/AgentAiProductsApi'
import { AgentAiProductsModule } from '@service/agent-ai-products/AgentAiProductsModule'
import { AgentEventApi } from '@service/marketplace-bff/AgentEventApi'
import { AgentFeedbackApi } from '@service/marketplace-bff/AgentFeedbackApi'
import { AgentOperatesInApi } from '@service/marketplace-bff/AgentOperatesInApi'
import { AgentPostsApi } from '@service/marketplace-bff/AgentPostsApi'
import { AgentProfileApi } from '@service/marketplace-bff/AgentProfileApi'
import { AgentSellerPitchApi } from '@service/marketplace-bff/AgentSellerPitchApi'
import { ListingsApi } from '@service/marketplace-bff/ListingsApi'
import { MarketplaceBffApiModule } from '@service/marketplace-bff/MarketplaceBffApiModule'
import { freshSandbox } from '../testing/freshSandbox'
import { signedInContainer } from '../testing/signedInContainer'

const sandbox = freshSandbox()
const signIn = () =>
  signedInContainer(sandbox(), 'agent.sg@example.com', MarketplaceBffApiModule, AgentAiProductsModule)

test('an agent’s changes appear in the profile', async () => {
  const container = signIn()
  const profiles = container.get(AgentProfileApi)
  const { data: before } = await profiles.getAgentProfile()
  const { data: active } = await container.get(ListingsApi).getActiveListings({ listingType: 'rent' })
  const highlighted = active.rentlistings[0]!
  const { data: good } = await container.get(AgentFeedbackApi).getFeaturedReviews({ offset: 0 })
  const review = good.reviews.at(-1)!

  await profiles.updateAgentProfile({ aboutYou: 'Twelve years in the east' })
  const { data: response } = await profiles.updateAgentProfile({ languageIds: [5, 2] })
  await container.get(ListingsApi).updateHighlightedListings({ listingIds: [highlighted.id] })
  await container.get(AgentFeedbackApi).updateFeaturedReview({ reviewId: review.id })
  await container.get(AgentPostsApi).deletePost(before.posts![0]!.id)
  await container.get(AgentEventApi).deleteEvent({ agentId: before.agent.id, eventId: before.agentEvents![0]!.id })
  await container.get(AgentOperatesInApi).updateHdbEstates(['1'])

  expect(response.data.languages?.map(({ id }) => id)).toEqual([5, 2])
  const { data: after } = await profiles.getAgentProfile()
  expect(after).toMatchObject({
    agent: { aboutYou: 'Twelve years in the east', lastName: before.agent.lastName },
    agentLanguages: [
      { languageId: 5, language: 'Thai' },
      { languageId: 2, language: 'Mandarin' }
    ],
    highlightedListings: [highlighted],
    featuredReviews: { 'overall-rating': review.overallRating, reviewText: review.reviewText },
    posts: before.posts!.slice(1),
    agentEvents: [],
    operatesIn: { regions: before.operatesIn!.regions, hdbEstates: [{ code: '1', description: 'Ang Mo Kio' }] }
  })
})

test('the agent’s account has the photo and phone number from the profile', async () => {
  const { agent, accessToken } = sandbox().signIn('agent.th@example.com')
  const profiles = signedInContainer(sandbox(), agent.username, MarketplaceBffApiModule).get(AgentProfileApi)
  const account = async () => {
    const headers = { authorization: `Bearer ${accessToken}` }
    const { photo, webUser } = await (
      await fetch(`http://localhost:4010/agent-api/v1/agent/${agent.id}`, { headers })
    ).json()
    return { photo, ...webUser.person.contactInformation.mobile }
  }
  const { data } = await profiles.getAgentProfile()
  const photo = data.agent.profileImage!.map(({ mediaUrl }) => mediaUrl)
  expect(await account()).toEqual({ photo, countryCode: '+66', subscriberNumber: data.contact!.phone.slice(3) })
  await profiles.updatePhoto({ mediaId: null })
  expect(await account()).toMatchObject({ photo: [] })
})

test('a listing without photos has no cover', async () => {
  const [listing] = sandbox().world.listings
  const listings = signIn().get(ListingsApi)
  const cover = async () => (await listings.getListingDetails({ listingId: listing!.id })).media.cover
  expect(await cover()).toEqual([{ urlTemplate: `${listing!.media[0]!.url}?view=\${viewType}` }])
  listing!.media = []
  expect(await cover()).toEqual([])
})

test('a profile’s listings have names in the requested language', async () => {
  const container = signedInContainer(sandbox(), 'agent.th@example.com', MarketplaceBffApiModule)
  const thai = /[ก-๛]/
  for (const [locale, expected] of [
    ['th', expect.stringMatching(thai)],
    ['en', expect.not.stringMatching(thai)]
  ] as const) {
    const { data: profile } = await container.get(AgentProfileApi).getAgentProfile({ locale })
    const { data: active } = await container.get(ListingsApi).getActiveListings({ locale, listingType: 'rent' })
    for (const card of [profile.highlightedListings![0], active.rentlistings[0]]) {
      expect(card).toMatchObject({ name: expected, fullAddress: expected, typeText: expected })
    }
  }
})

test('the map’s pins cover all listings in the visible area', async () => {
  const listings = signIn().get(ListingsApi)
  const query = { listingType: 'sale', isCommercial: false, regionCode: 'E' } as const
  const { data: active } = await listings.getActiveListings(query)
  const { data: clusters } = await listings.getActiveListingClusters({ ...query, zoom: 11 })
  expect(active.salelistings.length).toBeGreaterThan(0)
  expect(clusters.reduce((sum, { numberOfListings }) => sum + numberOfListings, 0)).toBe(active.salelistings.length)
})

test('the number of generated pitches is limited', async () => {
  const pitches = signIn().get(AgentAiProductsApi)
  const { remainingPitchCount } = await pitches.getPitchCount('510001')
  for (let left = remainingPitchCount - 1; left >= 0; left--) {
    const pitch = await pitches.generateAgentSellerPitch('510001')
    expect(pitch).toMatchObject({ remainingPitchCount: left, pitchData: { output: expect.any(String) } })
    expect(pitch.pitchData!.output!.length).toBeLessThanOrEqual(90)
  }
  expect(await pitches.generateAgentSellerPitch('510001')).toMatchObject({
    isLimitReached: true,
    error: expect.any(String)
  })
})

test('an agent’s new texts appear on the marketplace’s website', async () => {
  const { agent } = sandbox().signIn('agent.th@example.com')
  const profiles = signedInContainer(sandbox(), agent.username, MarketplaceBffApiModule).get(AgentProfileApi)
  await profiles.updateAgentProfile({ aboutYou: 'ดูแลย่านอารีย์ <b>' })
  const response = await fetch(`http://localhost:4010/marketplace-web/en/agent/${agent.id}`)
  const page = await response.text()
  expect(page).toContain('ดูแลย่านอารีย์ &lt;b&gt;')
  expect(page).toContain(agent.fullName)
  expect((await fetch('http://localhost:4010/marketplace-web/agent/1')).status).toBe(404)
})

test('invalid or excess content in a profile is rejected, and changes nothing', async () => {
  const container = signIn()
  const profile = () => container.get(AgentProfileApi).getAgentProfile()
  const before = await profile()
  const rejectedChanges = [
    container.get(AgentOperatesInApi).updateRegions(['A', 'Z']),
    container.get(AgentOperatesInApi).updateHdbEstates(['1', '999']),
    container.get(AgentProfileApi).updateAgentProfile({ aboutYou: 'a'.repeat(8001) }),
    container.get(AgentSellerPitchApi).updateAgentSellerPitch({ sellerProfileText: 'a'.repeat(91) })
  ]
  for (const { status } of await Promise.allSettled(rejectedChanges)) expect(status).toBe('rejected')
  expect(await profile()).toEqual(before)
})
