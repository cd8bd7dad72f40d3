/** Whether to show total prices or prices per square foot. */
export const ValuationDisplayMode = { Currency: 'currency', Psf: 'psf' } as const
export type ValuationDisplayMode = (typeof ValuationDisplayMode)[keyof typeof ValuationDisplayMode]

export const ValuationEstimateRequestType = { Project: 'project', Unit: 'unit' } as const
export type ValuationEstimateRequestType =
  (typeof ValuationEstimateRequestType)[keyof typeof ValuationEstimateRequestType]

/** Kind of price that the service estimates. */
export const ValuationEstimateValuationType = { Currency: 'currency', Psf: 'psf' } as const
