export const editing = {
  languages_you_speak: 'Languages you speak',
  search_for_language: 'Search for a language',
  back: 'Back'
}
