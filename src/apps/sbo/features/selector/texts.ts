export const texts = {
  add_building_name: 'Add a building',
  building_name: 'Building name',
  building_requested_message: 'We’ll add the building once we’ve checked it.',
  building_requested_title: 'Thank you',
  building_suggestion_error: 'We don’t know this building yet. Add it, and we’ll check it.',
  district: 'District',
  none: 'None',
  send_request: 'Send'
} as const
