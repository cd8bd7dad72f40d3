import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import type { BannerVariant } from './rules'

/** Creates what a package's banner and its parts share. */
export function createBannerBase(foundation: Foundation) {
  const [BannerProvider, useBanner] = createFamilyContext<{ variant?: BannerVariant }>(
    "Component must be wrapped within Vimble's Banner"
  )
  const useVariant = () => useBanner().variant ?? 'informational'
  return { ...foundation, BannerProvider, useBanner, useVariant }
}

export type BannerBase = ReturnType<typeof createBannerBase>
