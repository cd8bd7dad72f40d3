/** A place or project that the agent has chosen. */
export interface Choice {
  objectType: string
  objectId: string
  name: string
}

export interface Suggestion extends Choice {
  description?: string
  kind?: string
}

/** Both days are included, YYYY-MM-DD. */
export interface Period {
  startDate: string
  endDate: string
}

export interface SalesFilter extends Period {
  objectType?: string
  objectId?: string
}

export interface MonthPrice {
  /** YYYY-MM; months without sales are absent. */
  month: string
  medianPrice?: number
  sales: number
}

export interface MarketShare {
  /** Nothing for the whole country. */
  area?: string
  /** Of all its projects, also those that are not listed. */
  sales: number
  projects: { projectId: string; name: string; sales: number }[]
}

export interface Sale {
  id: string
  date: string
  projectName: string
  floor?: number
  /** Square feet. */
  area?: number
  price?: number
}

export interface SalesPage {
  total: number
  items: Sale[]
}
