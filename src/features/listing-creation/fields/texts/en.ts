export const fields = {
  empty_error: '{{type}} is required',
  location_property_name_empty_error: 'Enter a property name',
  location_property_name_max_error: 'Use at most 100 characters',
  location_completion_year_error: 'Enter a year with four digits',
  location_completion_year_range_error: 'Enter a year from 1850 to 2050',
  location_township_text_error: 'Use at most 50 characters',
  min_floor_size_error: '{{type}} must be at least {{size}}',
  headline_max_length_error: 'Use at most 70 characters',
  headline_rule_error: 'This headline doesn’t follow the rules for listings',
  description_min_word_error: 'Write at least 20 words',
  description_max_length_error: 'Use at most 2,000 characters',
  description_racist_error: 'Leave out words that may offend a group of people'
}
