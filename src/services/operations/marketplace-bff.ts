import type { EventDraft } from '@core/agent-profile/ProfileEvent'
import { AgentEventApi } from '../marketplace-bff/AgentEventApi'
import { AgentFeedbackApi } from '../marketplace-bff/AgentFeedbackApi'
import { AgentOperatesInApi } from '../marketplace-bff/AgentOperatesInApi'
import { AgentPostsApi } from '../marketplace-bff/AgentPostsApi'
import { AgentProfileApi } from '../marketplace-bff/AgentProfileApi'
import { AgentSellerPitchApi } from '../marketplace-bff/AgentSellerPitchApi'
import { ListingsApi } from '../marketplace-bff/ListingsApi'
import type { DescribeOperations } from './Operations'

export const marketplaceBff: DescribeOperations = ({ get, profile, region, agentId, listingId }) => {
  const listings = get(ListingsApi)
  const profiles = get(AgentProfileApi)
  const reviews = get(AgentFeedbackApi)
  const posts = get(AgentPostsApi)
  const areas = get(AgentOperatesInApi)
  const events = get(AgentEventApi)
  const listingIds = [String(listingId)]
  const reviewId = `review-${agentId}-1`
  const post = { title: 'Rates this week', featuredMedia: [] }
  const pitch = { sellerProfileText: 'Sold in two weeks' }
  const event: EventDraft = {
    eventName: 'Buying your first home',
    eventType: 'online',
    eventFormat: 'webinar',
    link: 'https://meet.example/first-home',
    startDate: '05-03-2030',
    startTime: '19:00:00',
    endDate: '05-03-2030',
    endTime: '20:00:00',
    featuredMedia: []
  }
  return {
    address: 'marketplace-bff',
    query: { region: profile === 'sembrio' ? 'sbo' : region },
    operations: [
      [() => listings.getListingDetails({ listingId }), `GET bff/listings/${listingId}?locale=en`],
      [
        () => listings.getActiveListings({ listingType: 'rent', zoom: 10 }),
        'GET bff/agent-profile/active-listings?marketplace=kvo&locale=en&order=desc&sort=date&listingType=rent&zoom=10'
      ],
      [
        () => listings.getActiveListingClusters({ isCommercial: false, sw: '1.2,103.6' }),
        'GET bff/agent-profile/active-listing-clusters?marketplace=kvo&isCommercial=false&sw=1.2,103.6'
      ],
      [
        () => listings.updateHighlightedListings({ listingIds }),
        'PUT bff/agent-profile/highlighted-listings/update',
        listingIds
      ],
      [() => profiles.getAgentProfile(), 'GET bff/agent-profile?marketplace=kvo&locale=en'],
      [
        () => profiles.getAllSpecializations({ marketplace: 'sbo', locale: 'th' }),
        'GET bff/agent/specializations?marketplace=sbo&locale=th'
      ],
      [
        () => profiles.updateSpecializations([3, 4]),
        'PUT bff/agent/agent-profile/specializations/update',
        { specializationIds: [3, 4] }
      ],
      [() => profiles.getAllLanguages({ locale: 'th' }), 'GET bff/languages?marketplace=kvo&locale=th'],
      [
        () => profiles.updateAgentProfile({ languageIds: [1, 2] }),
        'PATCH bff/agent-profile/update',
        { languageIds: [1, 2] }
      ],
      [() => profiles.getAllSkills(), 'GET bff/agent/skills'],
      [() => profiles.updateSkills([1, 2, 3]), 'PUT bff/agent/agent-profile/skills/update', { skillIds: [1, 2, 3] }],
      [
        () => profiles.updatePhoto({ mediaId: null, frameColor: 'teal' }),
        'PUT bff/agent-profile/update-photo',
        { mediaId: null, frameColor: 'teal' }
      ],
      [
        () => reviews.getFeaturedReviews({ offset: 20 }),
        'GET bff/agent-feedback/reviews?order=desc&sortBy=createdAt&size=20&offset=20&minOverallRating=4&locale=en&marketplace=kvo'
      ],
      [
        () => reviews.updateFeaturedReview({ reviewId }),
        `PATCH bff/agent-feedback/reviews/${reviewId}/featured?marketplace=kvo`,
        { isFeatured: true }
      ],
      [() => posts.createPost(post), 'POST bff/agent/agent-profile/posts', post],
      [() => posts.updatePost(post, 1), 'PATCH bff/agent/agent-profile/posts/1', post],
      [() => posts.deletePost('1'), 'DELETE bff/agent/agent-profile/posts/1/delete'],
      [() => areas.updateRegions(['A', 'B']), 'PUT bff/agent/agent-profile/operated-areas', { regions: ['A', 'B'] }],
      [() => areas.updateHdbEstates(['3']), 'PUT bff/agent/agent-profile/hdb-estates', { hdbEstatesCodes: ['3'] }],
      [
        () => get(AgentSellerPitchApi).updateAgentSellerPitch(pitch),
        'PATCH bff/agent/agent-profile/sell-with-me?marketplace=kvo',
        pitch
      ],
      [() => events.createEvent({ ...event, agentId }), 'POST bff/agent/agent-profile/events', { ...event, agentId }],
      [
        () => events.deleteEvent({ agentId, eventId: 3 }),
        `DELETE bff/agent/agent-profile/events/delete?agentId=${agentId}&eventId=3`
      ]
    ]
  }
}
