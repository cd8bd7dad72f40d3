import { settings } from '@platform/build/settings'
import { COUNTRY, Countries, selectByMarket } from '../../base/constants/build'
import { RewardCode } from '../../base/constants/rewards'
import type { TextId } from '../../base/texts/Texts'
import { type GlyphName, IconDorvelle } from '../../kit/icons/IconDorvelle'

export type RewardTier = (typeof RewardCode)[keyof typeof RewardCode]

const { Elite, Silver, Gold, Platinum, Titanium, Solitaire, Black } = RewardCode
const { StarRank, DiamondRank } = IconDorvelle.icons
const allButBlack: RewardTier[] = [Elite, Silver, Gold, Platinum, Titanium, Solitaire]

/** Tiers of the rewards programme that the More tab shows. */
export const AVAILABLE_REWARD_TIERS = selectByMarket<RewardTier[]>({ sg: allButBlack, my: allButBlack, th: [] })

const stars = { [Elite]: StarRank, [Silver]: StarRank, [Gold]: StarRank }
const diamonds = { [Platinum]: DiamondRank, [Titanium]: DiamondRank, [Solitaire]: DiamondRank }

export const REWARD_TIER_ICON_MAP = selectByMarket<Partial<Record<RewardTier, GlyphName>>>({
  sg: { ...stars, ...diamonds },
  my: { ...stars, ...diamonds },
  th: { [Elite]: StarRank, [Gold]: DiamondRank, [Platinum]: DiamondRank, [Black]: DiamondRank }
})

export const REWARD_TIER_DESCRIPTION_MAP: Record<RewardTier, TextId> = {
  [Elite]: 'summit_club_rewards.description_elite',
  [Silver]: 'summit_club_rewards.description_silver',
  [Gold]: 'summit_club_rewards.description_gold',
  [Platinum]: 'summit_club_rewards.description_platinum',
  [Titanium]: 'summit_club_rewards.description_titanium',
  [Solitaire]: 'summit_club_rewards.description_solitaire',
  [Black]: 'summit_club_rewards.description_black'
}

export const HIGHEST_TIER = selectByMarket<RewardTier>({ sg: Solitaire, my: Solitaire, th: Black })

export const getIsHighestTier = (code: string | undefined): boolean => code === HIGHEST_TIER

export const getIsRewardsVisible = (code: string | undefined): boolean => !(COUNTRY === Countries.Th && code === Elite)

/** Returns the URL in the agent's language. In Thailand, the programme's English help pages have their own host. */
export function getLocalizedUrl(locale: string, address: string): string {
  const host = settings.rewardsHelpHost
  if (COUNTRY !== Countries.Th || locale !== 'en' || address.includes('-en')) return address
  return address.replace(host, () => `${host}-en`)
}
