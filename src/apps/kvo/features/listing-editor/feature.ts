import { lazyComponent } from '@vimble/foundation/lazyComponent'
import type { MediaClass, MediaType } from '../../base/constants/media'
import {
  CREATE_LISTING_V3_POP_UP_SCREEN,
  EDIT_LISTING,
  EDIT_LISTING_DETAILS,
  EDIT_LISTING_LOCATION,
  EDIT_LISTING_MEDIA,
  EDIT_LISTING_SUMMARY,
  EMBED_VIDEO,
  EMBED_VIDEO_GUIDE,
  MANAGE_LIBRARY,
  NEW_LISTING,
  REQUEST_REVIEW
} from '../../base/constants/screenNames'
import { NewListingScreen } from '../../kit/create-listing/NewListingScreen'
import { openEditorByLink } from '../../kit/create-listing/openEditorByLink'
import type { Feature } from '../../kit/Feature'
import { slideUpHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import { first } from '../../kit/links/parseQuery'
import { DeeplinkScreens } from '../../kit/links/routePatterns'
import { en } from './texts/en'
import { th } from './texts/th'

type EditorTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends EditorTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [EDIT_LISTING]: {
      /** The first step to show, as a screen name or a value of `ListingCreationSteps`. Defaults to the location. */
      route?: string
      /** Missing for a new listing. Deep links only contain the ID. */
      listing?: { id: number | string; statusCode?: string }
      /** Whether the listing can be reposted now. Defaults to true. */
      canBeExtended?: boolean
      /** Replaces the save action in the editor's header. */
      save?: () => unknown
      /** Set by a deep link that closes the editor. Called once the editor has closed. */
      onForceDismiss?: () => void
    }
    // The step screens need no params, because they read the listing from the store.
    [EDIT_LISTING_LOCATION]: object | undefined
    [EDIT_LISTING_DETAILS]: object | undefined
    [EDIT_LISTING_MEDIA]: object | undefined
    [EDIT_LISTING_SUMMARY]: object | undefined
    [REQUEST_REVIEW]: {
      reason: string
      appealSent: boolean
      /** Whether a person has reviewed the photo. */
      moderated: boolean
      image: { mediaId: number; uri?: string }
      onAppealSent?: () => void
    }
    [MANAGE_LIBRARY]: { mediaClass: MediaClass; headerTitle?: string }
    [EMBED_VIDEO]: {
      mediaClass: MediaClass
      mediaType: (typeof MediaType)[keyof typeof MediaType]
      headerTitle: string
    }
    [EMBED_VIDEO_GUIDE]: { headerTitle?: string } | undefined
  }
}

const EditListing = lazyComponent(async () => (await import('./stack/EditListingStack')).EditListingStack)

const ChooseEditor = lazyComponent(
  async () => (await import('./stack/CreateListingV3PopUpScreen')).CreateListingV3PopUpScreen
)

export const listingEditor: Feature = {
  texts: { en, th },
  modalScreens: {
    [NEW_LISTING]: { component: NewListingScreen, options: () => ({ animation: 'slide_from_bottom' }) },
    [CREATE_LISTING_V3_POP_UP_SCREEN]: {
      component: ChooseEditor,
      options: ({ formatMessage }) => slideUpHeaderOptions(formatMessage({ id: 'edit_listings.create_header' }))
    },
    // The steps have their own headers. No swipe back, because the exit dialog can't stop a swipe.
    [EDIT_LISTING]: {
      component: EditListing,
      title: ({ listing }) => (listing ? 'edit_listings.edit_header' : 'edit_listings.create_header'),
      options: () => ({ gestureEnabled: false, animation: 'slide_from_bottom' })
    }
  },
  pageViews: { [EDIT_LISTING]: 'Edit Listing' },
  links: {
    short: {
      [DeeplinkScreens.EditListing]: (_, { listingId }) => {
        if (listingId) openEditorByLink(listingId)
      },
      [DeeplinkScreens.CreateListing]: () => openEditorByLink()
    },
    screens: { [EDIT_LISTING]: { params: ({ route }) => ({ route: first(route) ?? EDIT_LISTING_LOCATION }) } }
  }
}
