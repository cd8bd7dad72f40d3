export const texts = {
  no_place_found: 'Nothing found. Try another name.',
  report_city: 'City',
  report_issue: 'Send the report',
  report_issue_type: 'What is wrong?',
  report_location_issue: 'Report a location',
  report_location_issue_description: 'Tell us where the building is. We’ll check it, and add it to the search.',
  report_location_issue_heading: 'Is a building missing, or its address wrong?',
  report_location_selected_address: 'The address you’ve chosen',
  report_outcome_unknown: 'We can’t confirm yet whether your report has arrived. You can send it again to be sure.',
  report_remarks: 'Anything else we should know?',
  report_state: 'State',
  search_bar_area_placeholder: 'Search by name',
  search_bar_district_placeholder: 'Search for a district',
  search_bar_project_placeholder: 'Search for a project',
  search_bar_township_placeholder: 'Search for a township',
  township: 'Township'
} as const
