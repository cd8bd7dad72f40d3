/** The tiers of the rewards programme, lowest first. */
export const RewardCode = {
  Elite: 'ELITE',
  Silver: 'SILVER',
  Gold: 'GOLD',
  Platinum: 'PLATINUM',
  Titanium: 'TITANIUM',
  Solitaire: 'SOLITAIRE',
  Black: 'BLACK'
} as const
