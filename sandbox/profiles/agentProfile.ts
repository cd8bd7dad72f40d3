import type { AgentProfile, Area, CoverMedia } from '@core/agent-profile/AgentProfile'
import { agentMedia } from '../data/agentMedia'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { estateByCode } from '../listings/references'
import { languages, nameIn, skills, specializations } from './catalogue'
import { listingCard } from './listingCard'
import type { StoredProfile } from './profiles'
import { reviews } from './reviews'

/** Returns the profile in the service's format, without the parts that the agent's subscription package excludes. */
export function agentProfile(world: World, agent: Agent, stored: StoredProfile, locale?: string): AgentProfile {
  const agency = world.agencies.get(agent.agencyId)
  const own = reviews(world).where(({ agentId, status }) => agentId === agent.id && status === 'APPROVED')
  const featured = own.find(({ isFeatured }) => isFeatured)
  const isFull = agent.package.code === 'PREMIUM'
  const hasShortProfile = agent.package.code === 'STANDARD'
  return {
    agent: {
      id: agent.id,
      packageType: agent.package.code,
      statusCode: 'ACT',
      licenseId: agent.licence,
      firstName: agent.firstName,
      lastName: agent.lastName,
      isVerified: agent.isVerified,
      jobTitle: agent.jobTitle,
      aboutYou: agent.about,
      accountType: agent.account.type,
      workingSince: yearsBefore(agent.joined, 6),
      emailId: agent.email,
      profileImage: photosOf(world, agent),
      frameColor: stored.frameColor,
      frameText: stored.frameText
    },
    agency: { name: agency?.name ?? '', agencyLogo: agency?.logo ?? '', licenseId: agency?.licence ?? '' },
    ratings: { averageRating: average(own.map(({ rating }) => rating)), numberOfRatings: own.length },
    carouselImage: coverOf(world, agent),
    socialProfile: stored.social,
    agentAwards: stored.awards,
    agentLanguages: itemsById(languages, stored.languageIds).map(({ id, name }) => ({
      languageId: id,
      language: nameIn(locale, name)
    })),
    agentSkills: itemsById(skills, stored.skillIds).map(({ id, name, code }) => ({ skillsId: id, name, code })),
    services: itemsById(specializations, stored.specializationIds).map(service => ({
      ...service,
      description: nameIn(locale, service.description)
    })),
    operatesIn: { regions: stored.regions.map(code => ({ code })), hdbEstates: estatesOf(world, stored) },
    transactionHistory: stored.transactions,
    ...(isFull && {
      featuredReviews: featured ? { 'overall-rating': featured.rating, reviewText: featured.text } : {},
      highlightedListings: stored.highlightedListings.flatMap(id => {
        const listing = world.listings.get(id)
        return listing?.status === 'ACT' ? [listingCard(world, listing, locale)] : []
      }),
      posts: stored.posts
    }),
    agentEvents: stored.events,
    sellerPitch: stored.pitch,
    contact: { phone: agent.phone, email: agent.email },
    shouldShowActiveListings: true,
    shouldShowUpgradeSection: hasShortProfile,
    shouldShowProfilePhotoEdit: true,
    shouldShowSellerProfileSection: !hasShortProfile,
    shouldShowBackgroundSlideshowEdit: isFull
  }
}

/** Returns a list with the agent's photo, or an empty list if there is no photo. */
export const photosOf = (world: World, agent: Agent) =>
  agentMedia(world)
    .where(({ agentId, mediaClass }) => agentId === agent.id && mediaClass === 'APPHO')
    .slice(-1)
    .map(({ id, url, modifiedUrl, mimeType }) => ({
      mediaId: id,
      mediaUrl: modifiedUrl ?? url,
      originalFileUrl: url,
      mimeType
    }))

export const estatesOf = (world: World, { hdbEstates }: StoredProfile): Required<Area>[] =>
  hdbEstates.map(code => ({ code, description: estateByCode(world, code)?.name.en ?? '' }))

const coverOf = (world: World, agent: Agent): CoverMedia[] =>
  agentMedia(world)
    .where(({ agentId, mediaClass }) => agentId === agent.id && ['ABGPH', 'ABVID'].includes(mediaClass))
    .sort((one, other) => (one.sortOrder ?? 0) - (other.sortOrder ?? 0))
    .map(({ id, url, modifiedUrl, thumbnailUrl = '', mediaType, mediaClass, mimeType, sortOrder = 0 }, index) => ({
      id,
      mediaId: id,
      agentId: agent.id,
      mediaUrl: modifiedUrl ?? url,
      originalFileUrl: url,
      thumbnail: thumbnailUrl,
      mediaType,
      mediaClass,
      mimeType,
      isPrimary: index === 0 ? 1 : 0,
      sortOrder
    }))

/** Returns the items with these IDs, in the order of the IDs. */
export const itemsById = <T extends { id: number }>(all: T[], ids: number[]): T[] =>
  ids.flatMap(id => all.filter(each => each.id === id))

const yearsBefore = (date: string, years: number) => `${Number(date.slice(0, 4)) - years}${date.slice(4, 10)}`

const average = (ratings: number[]): number =>
  ratings.length === 0 ? 0 : Math.round((ratings.reduce((sum, each) => sum + each, 0) / ratings.length) * 10) / 10
