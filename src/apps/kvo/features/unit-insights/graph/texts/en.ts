export const en = {
  'unit_insights.project_detail.project_details.past_transactions.title':
    '{projectTitle} {bed} {bath} in the last {years} years',
  'unit_insights.graph.transactions.one': '1 transaction',
  'unit_insights.graph.transactions': '{count} transactions'
}
