export const editing = {
  languages_you_speak: 'Languages you speak',
  search_for_language: 'Search for a language',
  back: 'Back',
  select_up_to: 'Select up to {{max}}',
  limitTitle: 'Too many skills',
  limitDescription: 'Buyers see up to {{max}}. Untick some, then save again.'
}
