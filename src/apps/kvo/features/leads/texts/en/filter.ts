export const filter = {
  'lead.quick.filter': 'Filter',
  'lead.quick.filters_singular': '{count} filter',
  'lead.quick.filters_plural': '{count} filters',

  'lead.filter.title': 'Filter leads',
  'common.clear': 'Clear',

  'lead.filter.status': 'Status',
  'lead.filter.status.all': 'All leads',
  'lead.filter.status.unread': 'Unread',
  'lead.filter.quality': 'Lead quality',
  'lead.filter.quality.hot': 'Hot',
  'lead.filter.quality.warm': 'Warm',
  'lead.filter.quality.others': 'Others',
  'lead.filter.role': 'Enquirer',
  'lead.filter.role.agent': 'Agent',
  'lead.filter.role.other': 'Not an agent',
  'lead.filter.type': 'Enquiry type',
  'lead.filter.type.active': 'Active listings',
  'lead.filter.type.inactive': 'Past listings',
  'lead.filter.intent.seller': 'Seller',
  'lead.filter.intent.other': 'Other requests to you',
  'lead.filter.via': 'How they got in touch',
  'lead.filter.platform': 'Co-broking',
  'lead.filter.platform.cobroke': 'Agents with a client'
} as const
