export const home = {
  'home.title': 'Home',
  'home.hello': 'Hello',
  'home.new_messages': 'New messages',
  'home.reward_points': 'Reward points',
  'home.package_until': 'Your package runs until',
  'home.language': 'Language',
  'home.sign_out': 'Sign out',
  'home.sign_out_question': 'Sign out?',
  'home.sign_out_description': 'You’ll need your password to get back in.',
  'home.market_sg': 'Singapore',
  'home.market_my': 'Malaysia',
  'home.market_th': 'Thailand'
}
