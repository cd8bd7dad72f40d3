/**
 * English side menu texts by key, kept as literal types.
 */
export const texts = {
  my_profile: 'My profile',
  privacy_policy: 'Privacy policy',
  settings: 'Settings',
  terms_and_conditions: 'Terms and conditions',
  terms_and_policies: 'Terms and policies',
  user_guide: 'User guide'
} as const
