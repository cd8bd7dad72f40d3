export const en = {
  'unit_insights.project_detail.project_details.past_transactions.title':
    '{projectTitle} in the last {years} years, {bed} {bath}',
  'unit_insights.graph.transactions.one': '1 transaction',
  'unit_insights.graph.transactions': '{count} transactions'
} as const
