export const texts = {
  logout: 'Log out',
  logout_confirmation: 'Do you want to log out?',
  market_analytics: 'Market analytics',
  marketwatch: 'Market watch',
  profile: 'Profile'
}
