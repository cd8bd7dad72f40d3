import { addOlderListings, addStates } from './addStates'
import { addTiers } from './addTiers'
import { isOfCrowd, makeAgents } from './makeAgents'
import { makeLeads } from './makeLeads'
import { makeListings } from './makeListings'
import { makePlaces, makeProjects } from './makeProjects'
import type { PictureKind, Setting } from './Setting'
import { Table } from './Table'
import { type LateKind, lateAgents, samplePassword } from './tables/agents'
import type { CountryTables } from './tables/CountryTables'
import { malaysia } from './tables/malaysia'
import { singapore } from './tables/singapore'
import { thailand } from './tables/thailand'
import type { Agency, Agent, Country, Lead, Listing, Market, Place, PlaceLevel, Project } from './types'

export const countryTables: Record<Country, CountryTables> = { sg: singapore, my: malaysia, th: thailand }

const marketsOf: Record<Country, Market[]> = { sg: ['sg'], my: ['my', 'sembrio'], th: ['th'] }

/** Everything that exists in the sandbox, for all markets. Services read and change the same records. */
export class World {
  readonly samplePassword = samplePassword
  readonly places = new Table<Place>()
  readonly projects = new Table<Project>()
  readonly agencies = new Table<Agency>()
  readonly agents = new Table<Agent>()
  readonly listings = new Table<Listing>()
  readonly leads = new Table<Lead>()
  private readonly settled = new Set<number>()

  constructor(
    /** The sample data is laid out around this moment. */
    readonly started: number,
    /** Where the app finds the sandbox. */
    readonly address: string
  ) {
    for (const country of ['sg', 'my', 'th'] as const) {
      this.fill(this.settingOf(country))
    }
  }

  /** Throws when nobody is called so. */
  agentNamed(username: string): Agent {
    const agent = this.agents.find(each => each.username === username)
    if (!agent) throw new Error(`The sandbox knows no agent "${username}"`)
    return agent
  }

  /** The agent by the identifier of the tracking services, which every token carries. */
  agentTracked = (umstId: string): Agent | undefined => this.agents.find(each => each.umstId === umstId)

  /** Makes what belongs to an agent who signs in for the first time, if the start has left it out. */
  settle(agent: Agent) {
    const kind = lateKindOf(agent)
    if (!kind || this.settled.has(agent.id)) return
    this.settled.add(agent.id)
    const setting = this.settingOf(agent.country)
    const projects = this.projects.where(({ country, isUnverified }) => country === agent.country && !isUnverified)
    // Far behind the others, whose numbers go on.
    const place = Object.keys(lateAgents).indexOf(kind) + (agent.market === 'sembrio' ? 10 : 0)
    const firstId = setting.tables.firstListingId + 500_000 + place * 10_000
    const amounts = lateAgents[kind]
    this.addListings(setting, agent, projects, firstId, [amounts.listings, amounts.leads])
  }

  /** Address of a drawn picture; every id has its own. */
  picture = (kind: PictureKind, id: number | string): string => `${this.address}/pictures/${kind}/${id}.svg`

  /** The place and all places around it, the smallest first. */
  placesAbove(placeId: string): Place[] {
    const place = this.places.get(placeId)
    return place ? [place, ...(place.parentId ? this.placesAbove(place.parentId) : [])] : []
  }

  /** The place of that level that a smaller place lies in. */
  placeOfLevel(placeId: string, level: PlaceLevel): Place | undefined {
    return this.placesAbove(placeId).find(place => place.level === level)
  }

  listingsOf = (agentId: number): Listing[] => this.listings.where(listing => listing.agentId === agentId)

  /** The newest first. */
  leadsOf = (agentId: number): Lead[] =>
    this.leads.where(lead => lead.agentId === agentId).sort((a, b) => b.updated.localeCompare(a.updated))

  /** Projects whose name, street or postal code holds the text. */
  searchProjects(country: Country, text: string): Project[] {
    const wanted = text.trim().toLowerCase()
    return this.projects.where(
      ({ country: own, name, street, postalCode, isUnverified }) =>
        own === country &&
        !isUnverified &&
        [name.en, name.th ?? '', street, postalCode].some(each => each.toLowerCase().includes(wanted))
    )
  }

  private fill(setting: Setting) {
    const { country, tables } = setting
    const places = makePlaces(setting)
    const projects = makeProjects(setting, places)
    for (const place of places) this.places.add(place)
    for (const project of projects) this.projects.add(project)
    const agencies = tables.agencies.map(([name, licence, address], index) =>
      this.agencies.add({
        id: tables.firstProjectId * 10 + index,
        country,
        name,
        licence,
        address,
        logo: this.picture('logo', name.split(' ')[0]!)
      })
    )

    let listingId = tables.firstListingId
    for (const market of marketsOf[country]) {
      for (const agent of makeAgents(setting, market, agencies)) {
        const counts = amounts(agent)
        this.agents.add(agent)
        this.addListings(setting, agent, projects, listingId, counts)
        listingId += counts[0]
      }
    }
  }

  private addListings(
    setting: Setting,
    agent: Agent,
    projects: Project[],
    firstId: number,
    [listingCount, leadCount]: [number, number]
  ) {
    const listings = makeListings(setting, agent, projects, firstId, listingCount)
    addStates(setting, agent, listings)
    addOlderListings(projects, listings)
    addTiers(setting, agent, listings)
    if (agent.username === 'agent.sg@example.com') this.makeTemporary(listings.findLast(each => each.status === 'ACT')!)
    for (const listing of listings) this.listings.add(listing)
    const leads = makeLeads(setting, agent, listings, leadCount)
    for (const lead of leads) this.leads.add(lead)
    if (listings.length < 50) return
    // One that nobody has seen yet.
    const asked = new Set(leads.map(({ listingId }) => listingId))
    const unseen = listings.findLast(({ id, status }) => status === 'ACT' && !asked.has(id))
    if (unseen) unseen.statistics = { impressions: 0, views: 0 }
  }

  /** Its building is one that the agent has typed in, and that nobody has checked yet. */
  private makeTemporary(listing: Listing) {
    const project = this.projects.get(listing.projectId)!
    listing.projectId = this.projects.add({ ...project, id: project.id + 900, isUnverified: true }).id
  }

  private settingOf(country: Country): Setting {
    return { country, tables: countryTables[country], now: this.started, picture: this.picture }
  }
}

function lateKindOf({ username }: Agent): LateKind | undefined {
  const kind = username.split('.')[0]!
  return kind in lateAgents ? (kind as LateKind) : undefined
}

/** How many listings and leads an agent has at the start. */
function amounts(agent: Agent): [number, number] {
  const { username, roles } = agent
  if (username.startsWith('new.') || isOfCrowd(username) || !roles.includes('AGENT') || lateKindOf(agent)) return [0, 0]
  return username.startsWith('agent.') ? [56, 48] : [14, 10]
}
