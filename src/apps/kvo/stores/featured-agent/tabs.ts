import { isSG, selectByMarket } from '../../base/constants/build'
import type { CountedTextId } from '../../base/formats/localeSingularOrMultiple'
import type { TextId } from '../../base/texts/Texts'
import type { TabRoute } from './bookingTabs'
import { type FeaturedAgentTabKey, FeaturedAgentTabKeys, NewLaunchesKey } from './keys'

/** Texts above a list of slots. */
interface HeaderTexts {
  key: string
  subtitle: TextId
  description: TextId
  countTextId: CountedTextId
}

export interface FeaturedAgentTab {
  tabKey: FeaturedAgentTabKey
  /** Title of the tab. */
  categoryName: TextId
  /** Type of place that the search suggests, such as "DISTRICT". `searchExclude` lists property groups to leave out. */
  searchObjectType?: string
  searchExclude?: string
  includeNewLaunch?: boolean
  /** Texts above the tab's list. New launches have separate texts for each section, in `newLaunchresults`. */
  subtitleTitle?: TextId
  subtitleDescriprion?: TextId
  countTextId?: CountedTextId
  newLaunchresults?: readonly HeaderTexts[]
}

/** Whether each tab also loads the agent's own slots. Only in Singapore. */
export const isSGConfig = isSG

const countTextId = 'featured_agent.slots'

const newLaunchresults: readonly HeaderTexts[] = [
  {
    key: NewLaunchesKey.NewLaunchCondo,
    subtitle: 'featured_agent.new_launch_condo',
    description: 'featured_agent.project_description',
    countTextId
  },
  {
    key: NewLaunchesKey.NewLaunchCommBuilding,
    subtitle: 'featured_agent.new_launch_comm_building',
    description: 'featured_agent.project_description',
    countTextId
  }
]

const tabOf = (
  tabKey: FeaturedAgentTabKey,
  categoryName: TextId,
  subtitleDescriprion: TextId,
  search: Pick<FeaturedAgentTab, 'searchObjectType' | 'searchExclude' | 'includeNewLaunch'> = {}
): FeaturedAgentTab => ({
  tabKey,
  categoryName,
  subtitleTitle: categoryName,
  subtitleDescriprion,
  countTextId,
  ...search
})

const keys = FeaturedAgentTabKeys
// HDB blocks have no slots, only HDB estates do.
const projects = { searchObjectType: 'PROPERTY', searchExclude: 'HDB', includeNewLaunch: true }
const districts = { searchObjectType: 'DISTRICT' }
const areas = { searchObjectType: 'TOWNSHIP' }
const [projectDescription, placeDescription] = [
  'featured_agent.project_description',
  'featured_agent.place_description'
] as const

const active: FeaturedAgentTab = {
  tabKey: keys.Active,
  categoryName: 'featured_agent.tab.active',
  newLaunchresults,
  ...projects
}
const condo = tabOf(keys.Condo, 'featured_agent.tab.condo', projectDescription, {
  ...projects,
  searchExclude: 'HDB,COMMERCIAL'
})
const hdb = tabOf(keys.Hdb, 'featured_agent.tab.hdb', placeDescription, { searchObjectType: 'HDB_ESTATE' })
const newLaunches: FeaturedAgentTab = {
  tabKey: keys.NewLaunches,
  categoryName: 'featured_agent.tab.new_launches',
  newLaunchresults,
  ...projects
}
const commBuilding = tabOf(keys.CommBuilding, 'featured_agent.tab.comm_building', projectDescription, {
  ...projects,
  searchExclude: 'CONDO,HDB,LANDED'
})
const mrt = tabOf(keys.Mrt, 'featured_agent.tab.mrt', 'featured_agent.station_description', { searchObjectType: 'MRT' })
const others = tabOf(keys.Others, 'featured_agent.tab.others', 'featured_agent.speciality_description', projects)

export const TABS_CONFIG = selectByMarket<readonly FeaturedAgentTab[]>({
  sg: [
    active,
    condo,
    hdb,
    newLaunches,
    commBuilding,
    tabOf(keys.CondoDistrict, 'featured_agent.tab.condo_district', placeDescription, districts),
    tabOf(keys.RetailDistrict, 'featured_agent.tab.retail_district', placeDescription, districts),
    tabOf(keys.OfficeDistrict, 'featured_agent.tab.office_district', placeDescription, districts),
    tabOf(keys.IndustrialDistrict, 'featured_agent.tab.industrial_district', placeDescription, districts),
    mrt,
    others
  ],
  my: [
    active,
    condo,
    newLaunches,
    commBuilding,
    tabOf(keys.ResidentialDistrict, 'featured_agent.tab.residential_district', placeDescription, districts),
    tabOf(keys.ResidentialArea, 'featured_agent.tab.residential_area', placeDescription, areas),
    tabOf(keys.CommercialDistrict, 'featured_agent.tab.commercial_district', placeDescription, districts),
    tabOf(keys.CommercialArea, 'featured_agent.tab.commercial_area', placeDescription, areas),
    mrt,
    others
  ],
  th: []
})

export function getTabsConfig({ isMRTAvailable = false } = {}) {
  const tabs = TABS_CONFIG.filter(({ tabKey }) => isMRTAvailable || tabKey !== keys.Mrt)
  const ROUTES = tabs.map(({ tabKey, categoryName }): TabRoute => ({ key: tabKey, title: categoryName }))
  return { TABS_CONFIG: tabs, ROUTES }
}
