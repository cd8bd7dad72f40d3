import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { MediaStatus } from '../../../base/constants/listingCodes'
import { type ListingActions, type ListingPayloads } from './actions'
import type { Operations } from './createReducer'
import type { ListingData, Medium } from './ListingData'
import type { CoverMedia, ListingState } from './states'

type Operation<T extends keyof ListingPayloads> = Operations<ListingState, ListingPayloads>[T]
type MediaList = 'listing' | 'listingVideos' | 'listingVirtualTours' | 'listingFloorplans'

/** The list in which a listing stores the media of each section. */
export const mediaListOf: Readonly<Record<MediaSection, MediaList>> = {
  [MediaSection.Photo]: 'listing',
  [MediaSection.Video]: 'listingVideos',
  [MediaSection.VirtualTour]: 'listingVirtualTours',
  [MediaSection.FloorPlan]: 'listingFloorplans'
}

function withMedia(state: ListingState, media: Partial<ListingData['media']>): ListingState {
  return { ...state, data: { ...state.data, media: { ...state.data.media, ...media } } }
}

function changeSection(state: ListingState, section: MediaSection, change: (media: Medium[]) => Medium[]) {
  const list = mediaListOf[section]
  return list ? withMedia(state, { [list]: change(state.data.media[list]) }) : state
}

export const addMedia: Operation<typeof ListingActions.AddMedia> = (state, { payload: { section, item } }) =>
  changeSection(state, section, media => [...media, item])

export const removeMedia: Operation<typeof ListingActions.RemoveMedia> = (state, { payload: { section, id } }) =>
  changeSection(state, section, media => media.filter(each => each.id !== id))

export const updateMedia: Operation<typeof ListingActions.UpdateMedia> = (state, { payload: { section, item } }) =>
  changeSection(state, section, media => media.map(each => (each.id === item.id ? item : each)))

/** Moves the cover to the front. The other items keep their order, and the existing sort numbers are reassigned. */
export function updateCoverMediaItems(cover: Medium, items: readonly Medium[]): Medium[] {
  const sortOrders = items.map(({ sortOrder }) => sortOrder).sort((a, b) => a - b)
  const others = items.filter(({ id }) => id !== cover.id).map(each => ({ ...each, isCover: false }))
  return [{ ...cover, isCover: true }, ...others].map((each, index) => ({
    ...each,
    sortOrder: sortOrders[index] ?? each.sortOrder
  }))
}

const withoutCover = (media: readonly Medium[]) =>
  media.map(each => (each.isCover ? { ...each, isCover: false } : each))

const kinds = {
  image: { own: 'listing', other: 'listingVideos' },
  video: { own: 'listingVideos', other: 'listing' }
} as const

/**
 * Clears the cover among media of the other type (photos or videos). If `cover` is defined, makes it the listing's
 * cover.
 */
function withCover(state: ListingState, mediaType: CoverMedia['mediaType'], cover: Medium | undefined): ListingState {
  const { own, other } = kinds[mediaType]
  const { media } = state.data
  const cleared = withMedia(state, { [other]: withoutCover(media[other]) })
  if (!cover) return cleared
  const covered = withMedia(cleared, { [own]: updateCoverMediaItems(cover, media[own]) })
  return { ...covered, coverMedia: { mediaType, id: cover.id } }
}

export const setAsCoverImage: Operation<typeof ListingActions.SetAsCoverPhoto> = (state, { payload }) =>
  withCover(state, 'image', payload)

export const setAsCoverVideo: Operation<typeof ListingActions.SetAsCoverVideo> = (state, { payload }) =>
  withCover(state, 'video', payload)

export const updateCoverMedia: Operation<typeof ListingActions.UpdateCoverMedia> = (state, { payload }) => {
  const { mediaType, mediaId } = payload
  const kind = kinds[mediaType]
  return kind
    ? withCover(
        state,
        mediaType,
        state.data.media[kind.own].find(({ id }) => id === mediaId)
      )
    : state
}

export const resetCoverMedia: Operation<typeof ListingActions.ResetCoverMedia> = state => ({
  ...state,
  coverMedia: { mediaType: 'image', id: null }
})

/** Sets the cover of a listing that has just been loaded. Ignores suspended and flagged media. */
export function findCover(state: ListingState): ListingState {
  const { listing, listingVideos } = state.data.media
  const isCover = (medium: Medium) => medium.isCover === true && medium.statusCode === MediaStatus.Active
  const photo = listing.find(isCover)
  if (photo) return withCover(state, 'image', photo)
  const video = listingVideos.find(isCover)
  return video ? withCover(state, 'video', video) : resetCoverMedia(state, { payload: undefined })
}
