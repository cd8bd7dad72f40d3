export const texts = {
  logout: 'Log out',
  market_analytics: 'Market analytics',
  marketwatch: 'Market watch',
  profile: 'Profile'
} as const
