export const en = {
  'performance_report.export.error.title': 'Export failed',
  'performance_report.export.error.description': 'Something went wrong while exporting. Please try again.'
} as const
