import { atom } from 'jotai'

/** Route parameters with which Kelvaro and Sembrio open the listing editor. */
export interface ListingCreationParams {
  /** ID of the listing on the server. Missing for a new listing. */
  id?: number
  unifiedAdProductAppEnabled?: boolean
  nkvPackageAppEnabled?: boolean
  lcv2ProjectPhotosAppSboEnabled?: boolean
  creditConversionUrl?: string
  /** Whether the agent can buy credits in the app. Only Kelvaro has a shop for them. */
  canBuyCredits?: boolean
}

export const listingIdParamAtom = atom<number | undefined>(undefined)
export const lcv2ProjectPhotosAppSboEnabledParamAtom = atom(false)
export const unifiedAdProductAppEnabledAtom = atom(false)
export const nkvPackageAppEnabledAtom = atom(false)
export const creditConversionUrlParamAtom = atom<string | undefined>(undefined)
export const canBuyCreditsAtom = atom(false)

/** ID of the draft that is open in the editor. Set once, when the draft has loaded. */
export const listingCreationIdAtom = atom<string | undefined>(undefined)
export const hasShownAutoTaggingModalAtom = atom(false)
