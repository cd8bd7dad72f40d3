export const en = {
  'listing_performance.screen_title': 'Listing performance',
  'listing_performance.updated': 'Updated {time}',
  'listing_performance.failed': 'We couldn’t load these figures. Please try again.',
  'listing_performance.listing_failed': 'We couldn’t load this listing and its price.',
  'listing_performance.updates_failed': 'We couldn’t load the price changes.',
  'listing_performance.empty': 'There are no figures for these days yet.',
  'listing_performance.explainer': 'What the figures mean',
  'listing_performance.explainer.impressions': 'How often your listing appeared in search results and recommendations.',
  'listing_performance.explainer.views': 'How often someone opened your listing to read more.',
  'listing_performance.explainer.leads': 'How often someone got in touch with you about your listing.',

  'lpi.tooltip.desc.0': 'These figures are for the days shown here. Tap to choose others.',
  'lpi.tooltip.desc.1': 'Tap a figure to see how it has changed from day to day.',
  'lpi.tooltip.desc.2': 'See on which days your ad products ran, and when the price has changed.',
  'lpi.tooltip.desc.3': 'See how your price compares with similar listings nearby.',
  'price_insights.got_it': 'Got it',

  'lpi.feedback_modal.title': 'Feedback',
  'lpi.feedback_modal.content.title': 'How useful are these insights?',
  'lpi.feedback_modal.resume_feedback.content.title': 'You’ve already started writing feedback.',
  'lpi.resume_feedback.btn.title': 'Continue',
  'lpi.feedback_modal.rating.positive': 'Useful',
  'lpi.feedback_modal.rating.negative': 'Not useful',
  'lpi.feedback_modal.comment': 'Tell us more (optional)',
  'lpi.feedback_modal.failed': 'We couldn’t confirm that your feedback has arrived. Please send it again.',
  'lpi.feedback_modal.thanks': 'Thanks for your feedback'
} as const
