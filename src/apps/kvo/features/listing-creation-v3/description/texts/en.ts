export const en = {
  'ai_description_generator.heading': 'Let AI write for you',
  'ai_description_generator.sub_heading':
    'It writes a headline and a description from what you’ve filled in so far, and replaces yours.',
  'ai_description_generator.button.title.idle': 'Write it for me',
  'ai_description_generator.button.title.write': 'Writing…',
  'ai_description_generator.button.title.rewrite': 'Write it again',
  'ai_description_generator.attempts': '{remaining} of {total} attempts used',
  // Not shown to agents. The AI service's codes for the types of nearby places to mention.
  'ai_description_generator.amenities': 'subway_station,school,supermarket,shopping_mall',
  'errors.failed_to_generate_description': 'Your text hasn’t changed. Please try again in a moment.',

  'errors.ai_description_used_up': 'You’ve used up your AI texts for this month. Your own text hasn’t changed.',
  'ai_description_generator.own_texts': 'Go back to my own text',
  'ai_description_generator.written_texts': 'Go back to the AI text',

  'description.min_words': 'At least {count} words',
  'description.ai_video': 'Write {count} characters to get an AI video',
  'description.biased': 'Some of these words may exclude people. Please remove them.',

  'modal.requirement.title': 'What you need',
  'modal.requirements.title': 'What you need',
  'modal.min_words.title': 'At least 20 words',
  'modal.min_words.description':
    'Listings with a full description get more enquiries, because people know what to expect.',
  'modal.min_words.requirements.1': 'A description of 20 words or more',
  'modal.ai_video.title': 'AI video',
  'modal.ai_video.description':
    'We turn your photos and your description into a short video that introduces the property.',
  'modal.ai_video.requirements.1': 'A description of at least 600 characters',
  'modal.ai_video.requirements.2': 'At least 5 photos'
} as const
