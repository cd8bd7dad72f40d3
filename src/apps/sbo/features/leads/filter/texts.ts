export const texts = {
  leads_filter: 'Filter your leads',
  leads_filter_clear: 'Clear filters',
  leads_filter_lead_quality: 'Lead quality',
  leads_filter_lead_type: 'Enquiries about',
  leads_filter_role: 'Enquirer',
  leads_filter_show: 'Show leads',
  leads_filter_source: 'Received through',
  leads_filter_unread: 'Only unread leads'
} as const
