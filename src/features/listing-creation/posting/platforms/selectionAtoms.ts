import { BuildProfile } from '@platform/BuildProfile'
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

/** What the agent has chosen; nothing until they do. */
const chosenAtom = atom<readonly Marketplace[] | undefined>(undefined)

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

/** The marketplaces to post on. */
export const selectedPlatformsAtom = atom(
  (get): readonly Marketplace[] => {
    const selectable = get(selectableIdsAtom)
    return (get(chosenAtom) ?? get(defaultIdsAtom)).filter(id => selectable.includes(id))
  },
  (get, set, update: Update) => {
    const wanted = typeof update === 'function' ? update(get(selectedPlatformsAtom)) : update
    const selectable = get(selectableIdsAtom)
    set(
      chosenAtom,
      wanted.filter(id => selectable.includes(id))
    )
  }
)

/** Whoever has chosen no marketplace gets the usual choice back. */
export const setDefaultSelectedPlatformsOnLoadAtom = atom(null, (get, set) => {
  const usual = get(defaultIdsAtom)
  if (!get(chosenAtom)?.length && usual.length > 0) set(selectedPlatformsAtom, usual)
})

const mainBrands: Partial<Record<BuildProfile, [own: Marketplace, other: Marketplace]>> = {
  [BuildProfile.Malaysia]: [Marketplace.Kvo, Marketplace.Sbo],
  [BuildProfile.Sembrio]: [Marketplace.Sbo, Marketplace.Kvo]
}

/** A listing that is on the other marketplace cannot leave out the build's own. */
const neededBrandAtom = atom(get => {
  const brands = mainBrands[get(buildProfileAtom)]
  if (!brands || !get(draftFieldFamily('statusCode'))) return undefined
  const [own, other] = brands
  const isDraftOn = (wanted: Marketplace) =>
    get(adsProductsAtom).find(({ brand }) => brand === wanted)?.listingStatusCode === ListingStatus.Draft
  return isDraftOn(own) && !isDraftOn(other) ? own : undefined
})

export const mainBrandSelectionErrorAtom = atom(get => {
  const needed = get(neededBrandAtom)
  return needed !== undefined && !get(selectedPlatformsAtom).includes(needed)
})

/** Universal credits pay for both marketplaces together, whatever is chosen. */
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

/** What the agent is shown before they post: how long the listing stays, and what it costs. */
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

/** Why the agent cannot go on with what is chosen. */
export const blockReasonAtom = atom((get): TextKey | undefined => {
  if (get(isUniversalCreditAtom)) {
    return get(hasUniversalCreditInsufficientBalanceAtom) ? 'platform_posting_short_of_all' : undefined
  }
  const selected = get(selectedOptionsAtom)
  const selectable = get(selectableIdsAtom)
  if (selected.length === 0) return selectable.length > 0 ? 'platform_posting_choose_one' : 'preview_no_price_title'
  const needed = get(neededBrandAtom)
  if (needed && get(mainBrandSelectionErrorAtom)) {
    return selectable.includes(needed) ? 'platform_posting_main_brand' : 'platform_posting_main_brand_refused'
  }
  const short = selected.filter(({ isInsufficientBalance }) => isInsufficientBalance)
  if (!get(unifiedAdProductAppEnabledAtom) || short.length === 0) return undefined
  const canChooseFewer = short.length < selected.length && !short.some(({ id }) => id === needed)
  return canChooseFewer ? 'platform_posting_short' : 'platform_posting_short_of_all'
})

const wasNextTriedAtom = atom(false)

export const nextActionAtom = atom(null, (get, set, proceed?: () => void, isSilent?: boolean) => {
  if (isSilent) return
  set(wasNextTriedAtom, true)
  // Without prices nobody knows what there is to choose.
  if (get(validatePlatformPostingResultAtom)?.status === 'success' && !get(blockReasonAtom)) proceed?.()
})

/** Whether the step is in error; nothing before the first Next and while there are no prices. */
export const nextActionResultAtom = atom(get =>
  get(wasNextTriedAtom) && get(validatePlatformPostingResultAtom)?.status === 'success'
    ? get(blockReasonAtom) !== undefined
    : undefined
)

export const platformPostingEventTrackingAtom = createStepTracking('select_platform_posting', get => ({
  selectedPlatforms: get(selectedOptionsAtom)
}))
