export const en = {
  'performance_report.export.error.title': 'Export failed',
  'performance_report.export.error.description': 'Something went wrong while exporting. Please try again.',
  'market.watch.alert_settings.feedback.thanks_for_feedback': 'Thanks for your feedback'
} as const
