/** A place or project that the agent has selected. */
export interface Selection {
  objectType: string
  objectId: string
  name: string
}

export interface Suggestion extends Selection {
  description?: string
  kind?: string
}

/** First and last day of a period, as YYYY-MM-DD. */
export interface Period {
  startDate: string
  endDate: string
}

export interface SalesFilter extends Period {
  objectType?: string
  objectId?: string
}

export interface MonthPrice {
  /** As YYYY-MM. Months without sales are missing. */
  month: string
  medianPrice?: number
  sales: number
}

export interface MarketShare {
  /** Missing if the data is for the whole country. */
  area?: string
  /** Sales of all projects in the area, including those not in `projects`. */
  sales: number
  projects: { projectId: string; name: string; sales: number }[]
}

export interface Sale {
  id: string
  date: string
  projectName: string
  floor?: number
  /** Floor area in square feet. */
  area?: number
  price?: number
}

export interface SalesPage {
  total: number
  items: Sale[]
}
