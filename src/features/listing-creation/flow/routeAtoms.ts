import { atom } from 'jotai'

/** Parameters with which a flavour opens the editor. */
export interface ListingCreationParams {
  /** ID of the listing on the server. Missing for a new listing. */
  id?: number
  unifiedAdProductAppEnabled?: boolean
  nkvPackageAppEnabled?: boolean
  lcv2ProjectPhotosAppSboEnabled?: boolean
  creditConversionUrl?: string
  /** Whether the agent's package may buy credits in the flavour's shop, if it has one. */
  canBuyCredits?: boolean
}

export const listingIdParamAtom = atom<number | undefined>(undefined)
export const lcv2ProjectPhotosAppSboEnabledParamAtom = atom(false)
export const unifiedAdProductAppEnabledAtom = atom(false)
export const nkvPackageAppEnabledAtom = atom(false)
export const creditConversionUrlParamAtom = atom<string | undefined>(undefined)
export const canBuyCreditsAtom = atom(false)

/** ID of the draft that is edited in this visit. Set once, when the draft has loaded. */
export const listingCreationIdAtom = atom<string | undefined>(undefined)
/** Whether the gallery has explained its automatic captions. */
export const hasShownAutoTaggingModalAtom = atom(false)
