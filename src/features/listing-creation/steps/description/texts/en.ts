export const description = {
  reference_note: 'Reference note',
  reference_note_tooltip_description: 'For you and your colleagues. Buyers and tenants don’t see it.',

  ai_generation_title: 'Let AI write for you',
  ai_generation_description:
    'We’ll write a headline and a description from what you’ve told us so far. You can change them afterwards.',
  auto_fill: 'Write it for me',
  writing: 'Writing…',
  rewrite: 'Write it again',
  attempts_this_month: '{{remaining}} of {{total}} left this month',
  ai_generation_failed_title: 'Nothing was written',
  ai_generation_failed_description: 'Your own text hasn’t changed. Please try again in a moment.',
  ai_generation_used_up: 'You’ve used up your AI texts for this month. Your own text hasn’t changed.',
  return_to_own_texts: 'Go back to my own text',
  return_to_written_texts: 'Go back to the AI text',

  headline: 'Headline',
  thai_headline: 'Headline in Thai',
  english_headline: 'Headline in English',
  thai_description: 'Description in Thai',
  english_description: 'Description in English',

  tips: 'Tips',
  headline_tooltip_description:
    'Say in a few words what makes this property special: its location, its view or its condition. Leave out phone numbers and links.',
  good_headline_example: 'Good headlines:',
  headline_examples: 'Corner unit with a park view\nRenovated flat, five minutes to the train',
  description_tooltip_description:
    'Start with what buyers ask first: rooms, condition and the way to the nearest station. Then describe the neighbourhood, and say when the property can be viewed.',

  words_one: '{{count}} word',
  words_other: '{{count}} words',
  description_word_count_modal_title: 'At least {{count}} words',
  description_word_count_modal_description:
    'Listings with a full description get more enquiries, because people know what to expect.',
  requirement: 'What you need',
  word_count_requirement: 'Your description has {{count}} words or more.',

  note: 'Note',
  ai_video_note: 'With a longer description you can get a free ',
  ai_video: 'AI video',
  ai_video_description: 'We turn your photos and your description into a short video that introduces the property.',
  ai_video_character_count: 'A description of at least 600 characters',
  ai_video_character_photo_count: 'At least 5 photos',

  disclaimer: 'Good to know',
  disclaimer_description:
    'When you save the listing, AI also writes a version of your headline and description for {{market}}.'
}
