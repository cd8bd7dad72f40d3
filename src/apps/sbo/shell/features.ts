import { creditHistory } from '../features/credit-history/feature'
import { dashboard } from '../features/dashboard/feature'
import { imageEditor } from '../features/image-editor/feature'
import { leads } from '../features/leads/feature'
import { listingEditors } from '../features/listing-editors/feature'
import { listings } from '../features/listings/feature'
import { menu } from '../features/menu/feature'
import { notifications } from '../features/notifications/feature'
import { selector } from '../features/selector/feature'
import { sharedFeatures } from '../features/shared-features/feature'
import { subscription } from '../features/subscription/feature'
import { upgrade } from '../features/upgrade/feature'
import { webPages } from '../features/web-pages/feature'
import type { Feature } from '../kit/Feature'

/** All features of the signed-in app. */
export const features: Feature[] = [
  creditHistory,
  dashboard,
  imageEditor,
  leads,
  listingEditors,
  listings,
  menu,
  notifications,
  selector,
  sharedFeatures,
  subscription,
  upgrade,
  webPages
]
