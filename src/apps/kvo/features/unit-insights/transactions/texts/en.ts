export const en = {
  'common.sale': 'Sale',
  'unit_insights.project_detail.view_full_chart.title': 'View full chart',
  'unit_insights.project_insights.similar_transactions.no_transactions_found': 'No transactions found',
  'unit_insights.project_insights.similar_transactions.no_transactions_found_in_past':
    'No transactions found in the {time}',
  'unit_insights.projectDetails.similarTransactions.transaction_district': 'Similar homes in {district}',
  'unit_insights.projectDetails.similarTransactions.filter.date_range': 'Period',
  'unit_insights.projectDetails.similarTransactions.filter.projects': 'Project',
  'unit_insights.projectDetails.similarTransactions.filter.projects.placeholder': 'Choose a project',
  'unit_insights.projectDetails.similarTransactions.transaction_header.price': 'Price',
  'unit_insights.projectDetails.similarTransactions.transaction_header.size': 'Size',
  'unit_insights.projectDetails.similarTransactions.transaction_details.project_name': 'Project',
  'unit_insights.projectDetails.similarTransactions.transaction_details.unit_type': 'Unit type',
  'unit_insights.projectDetails.similarTransactions.failure': 'The transactions couldn’t be loaded.'
} as const
