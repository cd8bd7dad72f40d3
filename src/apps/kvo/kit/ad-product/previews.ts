import {
  regularPhone,
  SGListingRegularDesktop,
  spotlightDesktop,
  spotlightPhone,
  zephraDesktop,
  zephraPhone
} from '../images/listingPreviews'
import { Platform } from '../theme/Platform'

export const getRegularImage = (isDesktop: boolean): number => (isDesktop ? SGListingRegularDesktop : regularPhone)
export const getZephraImage = (isDesktop: boolean): number => (isDesktop ? zephraDesktop : zephraPhone)

export function getListingImage(type: 'spotlight' | 'regular', isDesktop: boolean): number {
  if (type === 'regular') return getRegularImage(isDesktop)
  return isDesktop ? spotlightDesktop : spotlightPhone
}

/** Returns the size of a preview: landscape for the desktop site, portrait for the mobile one. */
export const previewSize = (isDesktop: boolean) => ({
  width: Platform.SizeScale(isDesktop ? 280 : 180),
  height: Platform.SizeScale(isDesktop ? 182 : 300)
})
