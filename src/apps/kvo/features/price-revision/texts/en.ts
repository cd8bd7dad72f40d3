/**
 * Holds the English texts of the three price pages; title_1 is also the title of the modal screen,
 * so a change to it shows in both places.
 */
export const en = {
  'price-revision.onboarding.title_1': 'What ad products cost',
  'price-revision.onboarding.description_1': 'What an ad product costs now depends on the listing that you use it for.',
  'price-revision.onboarding.title_2': 'Each listing has its own price',
  'price-revision.onboarding.description_2':
    'Area, property type and asking price decide how many credits are charged.',
  'price-revision.onboarding.title_3': 'You always see the price first',
  'price-revision.onboarding.description_3':
    'Check the credits on the listing before you confirm. Nothing is charged until then.'
} as const
