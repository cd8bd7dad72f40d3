export const location = {
  'edit_listings.location_placeholder': 'Search by building or street',
  'edit_listings.location_failed': 'This place couldn’t be loaded. Please choose it again.',
  'edit_listings.location_search_failed': 'The search didn’t work. Tap to try again.',
  'edit_listings.no_locations_hint_title': 'Nothing found.',
  'edit_listings.no_locations_hint_description': 'Describe the building yourself',
  'edit_listings.next_details': 'Next: add details',
  'edit_listings.tips.title': 'Tips',
  'edit_listings.tips.description':
    'Choose the building from the list, and its address, photos and facilities are filled in for you.',
  'edit_listings.tips.temporary_location_description':
    'Only describe a building yourself if the search doesn’t find it: fewer buyers see these listings.',
  'edit_listings.tips.missing_project_link': 'Ask us to add a missing project',
  'edit_listings.tips.whatsapp_message': 'Hello, I can’t find a project for my listing. Its name and address are: ',
  'edit_listings.moved_title': 'Your listing will move to another building',
  'edit_listings.moved_description':
    'Once you save, buyers will no longer see what you wrote about the previous home, such as its description. Choose {former} again to bring it all back.',
  'edit_listings.note_title': 'Check the address',
  'edit_listings.note_description': 'We don’t know this building yet. Buyers will see what you write here.'
} as const
