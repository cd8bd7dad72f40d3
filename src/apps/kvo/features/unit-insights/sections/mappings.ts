/** Titles of a page's sections, by group and key. The first title is also the title of the whole group. */
export type SectionMapping = Record<string, Record<string, string>>

export const ProjectDetailsSectionMapping = {
  ProjectOverview: {
    ProjectOverview: 'Project Overview',
    ProjectDetails: 'Project Details',
    ProjectFacilities: 'Project Facilities'
  },
  Pricing: { Pricing: 'Pricing', Valuation: 'Valuation', PastTransactions: 'Past Transactions' },
  SimilarUnits: { SimilarUnits: 'Similar Units', RecentlyTransacted: 'Recently Transacted' }
}

export const UnitDetailsSectionMapping = {
  UnitOverview: { UnitOverview: 'Unit Overview', UnitDetails: 'Unit Details', ProjectDetails: 'Project Details' },
  Pricing: { Pricing: 'Pricing', Valuation: 'Valuation', PastTransactions: 'Past Transactions' },
  SimilarUnits: {
    SimilarUnits: 'Similar Units',
    RecentlyTransacted: 'Recently Transacted',
    OnTheMarket: 'On The Market'
  }
}

/** An option, or a group of options. */
export interface ListGroup {
  item: string
  sublist?: { item: string }[]
}

const toList = (mapping: SectionMapping): ListGroup[] =>
  Object.values(mapping).map(group => {
    const [item = '', ...others] = Object.values(group)
    return { item, sublist: others.map(other => ({ item: other })) }
  })

export const ProjectDetailsNavigationData = toList(ProjectDetailsSectionMapping)
export const UnitDetailsNavigationData = toList(UnitDetailsSectionMapping)

export const ProjectOverviewSubsection = { Overview: ProjectDetailsSectionMapping.ProjectOverview.ProjectOverview }
export const UnitOverviewSubsection = { Overview: UnitDetailsSectionMapping.UnitOverview.UnitOverview }

export const SaleRentalRadioList = ['Sale', 'Rent']
