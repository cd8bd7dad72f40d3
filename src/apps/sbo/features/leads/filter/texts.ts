export const texts = { leads_filter: 'Filter your leads' }
