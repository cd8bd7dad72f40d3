export const location = {
  'edit_listings.location_placeholder': 'Search by building or street',
  'edit_listings.location_failed': 'This place couldn’t be loaded. Please choose it again.',
  'edit_listings.location_search_failed': 'The search didn’t work. Tap to try again.',
  'edit_listings.no_locations_hint_title': 'Nothing found.',
  'edit_listings.no_locations_hint_description': 'Describe the building yourself',
  'edit_listings.next_details': 'Next: add details',
  'edit_listings.tips.title': 'Tips',
  'edit_listings.tips.description':
    'Choose the building from the list. Its address, photos and facilities then come with it.',
  'edit_listings.tips.temporary_location_description':
    'Describe a building yourself only when the search doesn’t find it: fewer buyers see such a listing.',
  'edit_listings.tips.missing_project_link': 'Ask us to add a missing project',
  'edit_listings.tips.whatsapp_message': 'Hello, I can’t find a project for my listing. Its name and address are: ',
  'edit_listings.moved_title': 'Your listing moves to another building',
  'edit_listings.moved_description':
    'Once you save, buyers no longer see what was written about the former home, such as its description. Choose {former} again, and all of it comes back.',
  'edit_listings.note_title': 'Check the address',
  'edit_listings.note_description': 'Nobody else knows this building yet. Buyers will see what you write here.'
} as const
