export const en = {
  'home.title': 'Home',
  'home.hello': 'Hello',
  'home.new_messages': 'New messages',
  'home.reward_points': 'Reward points',
  'home.agency': 'Agency',
  'home.market': 'Market',
  'home.package_until': 'Package until',
  'home.language': 'Language',
  'home.sign_out': 'Sign out',
  'home.sign_out_question': 'Sign out?',
  'home.sign_out_description': 'You’ll need your password to get back in.',
  'home.market_sg': 'Singapore',
  'home.market_my': 'Malaysia',
  'home.market_th': 'Thailand'
}
