export const person = {
  photo_of: 'Photo of {{name}}',
  edit_photo: 'Change your photo',
  verified_agent: 'Verified agent',
  job_title: 'Job title',
  licences: 'Licence {{licences}}',
  featured_review: 'Featured review',
  rating_of: '{{value}} of {{max}} stars',
  feedback: 'What do you think of this page?',
  feedback_like: 'I like it',
  feedback_dislike: 'I don’t like it'
}
