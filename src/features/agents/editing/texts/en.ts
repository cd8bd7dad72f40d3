export const editing = {
  languages_you_speak: 'Languages you speak',
  search_for_language: 'Search for a language',
  back: 'Back',
  select_up_to: 'Select up to {{max}}',
  limitTitle: 'Too many skills',
  limitDescription: 'Buyers see up to {{max}}. Untick some, then save again.',
  edit_job_title: 'Edit your job title',
  agency: 'Agency',
  agent_licence: 'Your licence',
  agency_licence: 'Agency’s licence',
  feedback_title: 'Your feedback',
  feedback_field_label: 'What do you like, and what could be better?',
  feedback_success_toast: 'Thank you for your feedback',
  submit: 'Submit'
}
