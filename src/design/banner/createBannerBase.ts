import { createFamilyContext } from '../foundation/createFamilyContext'
import type { Foundation } from '../foundation/createFoundation'
import type { BannerVariant } from './rules'

/** Creates the context and hooks that a design package's banner shares with its parts. */
export function createBannerBase(foundation: Foundation) {
  const [BannerProvider, useBanner] = createFamilyContext<{ variant?: BannerVariant }>(
    "Component must be wrapped within Vimble's Banner"
  )
  const useVariant = () => useBanner().variant ?? 'informational'
  return { ...foundation, BannerProvider, useBanner, useVariant }
}

export type BannerBase = ReturnType<typeof createBannerBase>
