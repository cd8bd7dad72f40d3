export const en = {
  'unit_insights.feedback.question': 'Is this helpful?',
  'unit_insights.feedback.up': 'Yes, it’s helpful',
  'unit_insights.feedback.down': 'No, it isn’t helpful',
  'unit_insights.feedback.title': 'What’s wrong?',
  'unit_insights.feedback.valuation.title': 'The estimate',
  'unit_insights.feedback.valuation.too_high': 'The value is too high',
  'unit_insights.feedback.valuation.too_low': 'The value is too low',
  'unit_insights.feedback.valuation_range.too_big': 'The range is too wide',
  'unit_insights.feedback.valuation_range.too_small': 'The range is too narrow',
  'unit_insights.feedback.valuation.something_else': 'Something else',
  'unit_insights.feedback.comment': 'Tell us more (optional)',
  'unit_insights.feedback.submit': 'Send feedback',
  'unit_insights.feedback.thanks': 'Thanks for your feedback',
  'unit_insights.feedback.failure': 'We couldn’t confirm that your feedback has arrived. Please send it again.'
} as const
