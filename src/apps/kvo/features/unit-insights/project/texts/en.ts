export const en = {
  'project_insights.overview.title': 'Project overview',
  'project_insights.overview.summary_title': 'Talking points',
  'project_insights.overview.more': 'Show all details',
  'project_insights.overview.less': 'Show fewer details',
  'unit_insights.project_detail.project_detail_section.title': 'Project details',
  'unit_insights.project_detail.project_detail_section.site_plan': 'Site plan',
  'unit_insights.project_detail.project_detail_section.facilities': 'Facilities',
  'project_insights.pricing.valuation_estimate.title': 'Valuation estimate',
  'unit_insights.projectDetails.unit_type': 'Unit type',
  'unit_insights.block_modal.transaction_type.title': 'Sale or rent'
} as const
