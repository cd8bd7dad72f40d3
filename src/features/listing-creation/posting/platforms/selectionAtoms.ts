import { BuildProfile } from '@platform/build/BuildProfile'
import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { Marketplace } from '@service/wrapper-listings/Marketplace'
import { atom } from 'jotai'
import { buildProfileAtom, selectedCreditTypeAtom } from '../../flow/accountAtoms'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { unifiedAdProductAppEnabledAtom } from '../../flow/routeAtoms'
import { createStepTracking } from '../../flow/stepTracking'
import type { TextKey } from '../../texts/useTexts'
import { creditBalanceAtom, hasInsufficientBalance } from './creditBalance'
import { platformPostingOptionsAtom, universalCreditCostAtom } from './optionAtoms'
import { adsProductsAtom, validatePlatformPostingResultAtom } from './productAtoms'

/** The agent's selection. Undefined until they change it. */
const changedSelectionAtom = atom<readonly Marketplace[] | undefined>(undefined)

const defaultIdsAtom = atom(get =>
  get(platformPostingOptionsAtom)
    .filter(({ error }) => !error)
    .map(({ id }) => id)
)

const selectableIdsAtom = atom(get =>
  get(platformPostingOptionsAtom)
    .filter(({ error, isDisabled }) => !error || !isDisabled)
    .map(({ id }) => id)
)

type Update = readonly Marketplace[] | ((selected: readonly Marketplace[]) => readonly Marketplace[])

/** The marketplaces on which the listing will be posted. */
export const selectedPlatformsAtom = atom(
  (get): readonly Marketplace[] => {
    const selectable = get(selectableIdsAtom)
    return (get(changedSelectionAtom) ?? get(defaultIdsAtom)).filter(id => selectable.includes(id))
  },
  (get, set, update: Update) => {
    const wanted = typeof update === 'function' ? update(get(selectedPlatformsAtom)) : update
    const selectable = get(selectableIdsAtom)
    set(
      changedSelectionAtom,
      wanted.filter(id => selectable.includes(id))
    )
  }
)

/** Restores the default selection if no marketplace is selected. */
export const setDefaultSelectedPlatformsOnLoadAtom = atom(null, (get, set) => {
  const defaults = get(defaultIdsAtom)
  if (!get(changedSelectionAtom)?.length && defaults.length > 0) set(selectedPlatformsAtom, defaults)
})

const mainBrands: Partial<Record<BuildProfile, [own: Marketplace, other: Marketplace]>> = {
  [BuildProfile.Malaysia]: [Marketplace.Kvo, Marketplace.Sbo],
  [BuildProfile.Sembrio]: [Marketplace.Sbo, Marketplace.Kvo]
}

/** The build's own marketplace, if the listing must be posted there because it is already on the other one. */
const requiredBrandAtom = atom(get => {
  const brands = mainBrands[get(buildProfileAtom)]
  if (!brands || !get(draftFieldFamily('statusCode'))) return undefined
  const [own, other] = brands
  const isDraftOn = (wanted: Marketplace) =>
    get(adsProductsAtom).find(({ brand }) => brand === wanted)?.listingStatusCode === ListingStatus.Draft
  return isDraftOn(own) && !isDraftOn(other) ? own : undefined
})

export const mainBrandSelectionErrorAtom = atom(get => {
  const required = get(requiredBrandAtom)
  return required !== undefined && !get(selectedPlatformsAtom).includes(required)
})

/** Whether the agent pays with universal credits. These always pay for both marketplaces, whatever is selected. */
export const isUniversalCreditAtom = atom(
  get => get(unifiedAdProductAppEnabledAtom) && get(selectedCreditTypeAtom) === CurrencyTypeCode.UniversalCredit
)

export const hasUniversalCreditInsufficientBalanceAtom = atom(
  get =>
    get(isUniversalCreditAtom) &&
    hasInsufficientBalance(get(creditBalanceAtom), CurrencyTypeCode.UniversalCredit, get(universalCreditCostAtom) ?? 0)
)

const selectedOptionsAtom = atom(get => {
  const selected = get(selectedPlatformsAtom)
  return get(platformPostingOptionsAtom).filter(({ id }) => selected.includes(id))
})

/** Data for the review before posting: how long the listing stays online, and what posting costs. */
export const reviewDetailsAtom = atom(get => {
  const posted = get(platformPostingOptionsAtom).filter(
    ({ listingStatusCode }) => listingStatusCode !== ListingStatus.Draft
  )
  const isPosted = get(unifiedAdProductAppEnabledAtom) && posted.length > 0
  const creditsUsed = isPosted ? posted : get(selectedOptionsAtom).filter(({ isDisabled }) => !isDisabled)
  const listingValidity = creditsUsed.map(({ id, titleKey, productDuration, logo, iconColor }) => {
    return { id, name: titleKey, days: productDuration, icon: logo, iconColor }
  })
  return { listingValidity, creditsUsed }
})

/** Text key of the reason why the listing can't be posted on the selected marketplaces. Undefined if it can. */
export const blockReasonAtom = atom((get): TextKey | undefined => {
  if (get(isUniversalCreditAtom)) {
    return get(hasUniversalCreditInsufficientBalanceAtom) ? 'platform_posting_short_of_all' : undefined
  }
  const selected = get(selectedOptionsAtom)
  const selectable = get(selectableIdsAtom)
  if (selected.length === 0) return selectable.length > 0 ? 'platform_posting_choose_one' : 'preview_no_price_title'
  const required = get(requiredBrandAtom)
  if (required && get(mainBrandSelectionErrorAtom)) {
    return selectable.includes(required) ? 'platform_posting_main_brand' : 'platform_posting_main_brand_refused'
  }
  const unaffordable = selected.filter(({ isInsufficientBalance }) => isInsufficientBalance)
  if (!get(unifiedAdProductAppEnabledAtom) || unaffordable.length === 0) return undefined
  const canDeselect = unaffordable.length < selected.length && !unaffordable.some(({ id }) => id === required)
  return canDeselect ? 'platform_posting_short' : 'platform_posting_short_of_all'
})

const hasPressedNextAtom = atom(false)

export const nextActionAtom = atom(null, (get, set, proceed?: () => void, isSilent?: boolean) => {
  if (isSilent) return
  set(hasPressedNextAtom, true)
  // Don't continue before the prices have loaded, because there are no options until then.
  if (get(validatePlatformPostingResultAtom)?.status === 'success' && !get(blockReasonAtom)) proceed?.()
})

/** Whether the step has errors. Undefined until the agent has pressed Next and the prices have loaded. */
export const nextActionResultAtom = atom(get =>
  get(hasPressedNextAtom) && get(validatePlatformPostingResultAtom)?.status === 'success'
    ? get(blockReasonAtom) !== undefined
    : undefined
)

export const platformPostingEventTrackingAtom = createStepTracking('select_platform_posting', get => ({
  selectedPlatforms: get(selectedOptionsAtom)
}))
