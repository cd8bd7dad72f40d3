export const en = {
  'unit_insights.unit.overview.title': 'Unit overview',
  'unit_insights.unit.size.unknown': 'Size unknown',
  'unit_insights.unit.tenure.years': '{years}-year leasehold',
  'unit_insights.unit.tenure.leasehold': 'Leasehold',
  'unit_insights.unit.tenure.freehold': 'Freehold',
  'unit_insights.unit.stamp_duty': 'Seller’s stamp duty: {time} left',
  'unit_insights.unit.summary.title': 'Highlights',
  'unit_insights.unit.summary.slow': 'Still writing…',
  'unit_insights.about_project.title': 'About the project',
  'unit_insights.pricing.valuation_estimate.title': 'Valuation estimate',
  'unit_insights.pricing.valuation_estimate.price': 'Price',
  'unit_insights.pricing.valuation_estimate.psf': 'PSF',
  'unit_insights.pricing.valuation_estimate.range': 'Range',
  'unit_insights.pricing.valuation_estimate.summary_title': 'Why this estimate',
  'unit_insights.pricing.past_transactions.same_floors': 'Flats of this type on these floors',
  'unit_insights.pricing.past_transactions.same_size': 'Homes of this size in the project'
} as const
