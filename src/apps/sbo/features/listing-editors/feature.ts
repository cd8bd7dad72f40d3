import type { ComponentType } from 'react'
import {
  LISTING_CREATION_STEP1,
  LISTING_CREATION_STEP2,
  LISTING_CREATION_STEP3,
  LISTING_CREATION_STEP4,
  LISTING_CREATION_V3,
  LISTING_PREVIEW
} from '../../base/navigation/screenNames'
import type { TextId } from '../../base/texts/Texts'
import type { Feature } from '../../kit/Feature'
import { lazyScreen } from '../../kit/lazyScreen'
import { withReferenceLists } from './frame/withReferenceLists'
import {
  AUTOSUGGESTION_SEARCH,
  type ListingEditorRoutes,
  REPORT_LOCATION_ISSUE,
  SELECT_CITY,
  SELECT_PROPERTY,
  SELECT_STATE,
  SELECT_TOWNSHIP
} from './routes'
import { texts } from './texts'

type EditorTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends EditorTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes extends ListingEditorRoutes {}
}

const stepScreen = (title: TextId, fetchStep: () => Promise<ComponentType>) =>
  lazyScreen(title, async () => withReferenceLists(title, await fetchStep()))

/** The steps of the newer listing editor. */
const steps = {
  [LISTING_CREATION_STEP1]: {
    component: stepScreen(
      'navigation_title_location',
      async () => (await import('./location/ListingCreationStep1')).ListingCreationStep1
    )
  },
  [LISTING_CREATION_STEP2]: {
    component: stepScreen(
      'navigation_title_property_details',
      async () => (await import('./details/ListingCreationStep2')).ListingCreationStep2
    )
  },
  [LISTING_CREATION_STEP3]: {
    component: stepScreen(
      'description_and_media',
      async () => (await import('./media/ListingCreationStep3')).ListingCreationStep3
    )
  },
  [LISTING_CREATION_STEP4]: {
    component: stepScreen(
      'upgrade_and_review',
      async () => (await import('./publish/ListingCreationStep4')).ListingCreationStep4
    )
  }
}

const legacySteps = {
  LegacyListingType: {
    component: stepScreen('listing_page', async () => (await import('./location/legacy/ListingType')).ListingType)
  },
  LegacyLocation: {
    component: stepScreen(
      'navigation_title_location',
      async () => (await import('./location/legacy/Location')).Location
    )
  },
  LegacyPropertyDetails: {
    component: stepScreen(
      'navigation_title_property_details',
      async () => (await import('./details/PropertyDetails')).PropertyDetails
    )
  },
  LegacyDescriptionMedia: {
    component: stepScreen(
      'description_and_media',
      async () => (await import('./media/DescriptionMedia')).DescriptionMedia
    )
  },
  LegacyUpgradePublish: {
    component: stepScreen('upgrade_and_review', async () => (await import('./publish/UpgradePublish')).UpgradePublish)
  }
}

const pickers = {
  [AUTOSUGGESTION_SEARCH]: {
    component: lazyScreen('search', async () => (await import('./location/AutosuggestionSearch')).AutosuggestionSearch)
  },
  [SELECT_PROPERTY]: {
    component: lazyScreen('search', async () => (await import('./location/pickers/SelectProperty')).SelectProperty)
  },
  [SELECT_STATE]: {
    component: lazyScreen('step1_state', async () => (await import('./location/pickers/SelectState')).SelectState)
  },
  [SELECT_CITY]: {
    component: lazyScreen('step1_city', async () => (await import('./location/pickers/SelectCity')).SelectCity)
  },
  [SELECT_TOWNSHIP]: {
    component: lazyScreen(
      'step1_township',
      async () => (await import('./location/pickers/SelectTownship')).SelectTownship
    )
  },
  [REPORT_LOCATION_ISSUE]: {
    component: lazyScreen(
      'report_location_issue',
      async () => (await import('./location/pickers/ReportLocationIssue')).ReportLocationIssue
    )
  },
  GalleryView: {
    component: lazyScreen(
      'select_photos_from_library',
      async () => (await import('./media/gallery/GalleryView')).GalleryView
    )
  },
  EquirectangularPlayer: {
    component: lazyScreen(
      'equirectangular_image',
      async () => (await import('./media/EquirectangularPlayer')).EquirectangularPlayer
    )
  }
}

/** The two listing editors built into the app, and the one on Sembrio's website. */
export const listingEditors: Feature = {
  texts,
  rootScreens: {
    ...steps,
    ...legacySteps,
    ...pickers,
    [LISTING_PREVIEW]: {
      component: lazyScreen('listing_preview', async () => (await import('./web/ListingPreview')).ListingPreview)
    },
    [LISTING_CREATION_V3]: {
      component: lazyScreen('listing_page', async () => (await import('./web/ListingCreationV3')).ListingCreationV3)
    }
  }
}
