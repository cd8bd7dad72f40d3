/**
 * Supplies the English texts of the first onboarding. The ids with `my` belong to the four pages
 * of market `my`, the others to the three pages of market `th`. Several texts are equal in both
 * sets, but they are separate entries: description_2 mentions email in one set and not in the
 * other, so a change to one set doesn't reach the other.
 */
export const en = {
  'onboarding.title_1': 'Your listings in your pocket',
  'onboarding.description_1': 'Create a listing on the spot, add photos from your phone and post it before you leave.',
  'onboarding.title_2': 'Reply while they’re still looking',
  'onboarding.description_2': 'New leads reach you right away. Call, message or email them with one tap.',
  'onboarding.title_3': 'See what works',
  'onboarding.description_3': 'Follow views and enquiries of every listing, and promote those that deserve more.',
  'onboarding.my.title_1': 'Your listings in your pocket',
  'onboarding.my.description_1':
    'Create a listing on the spot, add photos from your phone and post it before you leave.',
  'onboarding.my.title_2': 'Reply while they’re still looking',
  'onboarding.my.description_2': 'New leads reach you right away. Call or message them with one tap.',
  'onboarding.my.title_3': 'See what works',
  'onboarding.my.description_3': 'Follow views and enquiries of every listing, and promote those that deserve more.',
  'onboarding.my.title_4': 'Be the agent they trust',
  'onboarding.my.description_4': 'Prove your licence, collect reviews and keep your public profile up to date.'
} as const
