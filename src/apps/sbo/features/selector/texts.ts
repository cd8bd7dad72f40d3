export const texts = {
  add_building_name: 'Add a building',
  building_name: 'Name of the building',
  building_requested_message: 'We will add the building once we have checked it.',
  building_requested_title: 'Thank you',
  building_suggestion_error: 'We do not know this building yet. Add it, and we will check it.',
  district: 'District',
  none: 'None',
  send_request: 'Send'
} as const
