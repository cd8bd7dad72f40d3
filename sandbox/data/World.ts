import { addOlderListings, addStates } from './addStates'
import { addTiers } from './addTiers'
import { isFromCrowd, makeAgents } from './makeAgents'
import { makeLeads } from './makeLeads'
import { makeListings } from './makeListings'
import { makePlaces, makeProjects } from './makeProjects'
import type { PictureKind, SampleSource } from './SampleSource'
import { Table } from './Table'
import { type LazyAgentKind, lazyAgents, samplePassword } from './tables/agents'
import type { CountryTables } from './tables/CountryTables'
import { malaysia } from './tables/malaysia'
import { singapore } from './tables/singapore'
import { thailand } from './tables/thailand'
import type { Agency, Agent, Country, Lead, Listing, Market, Place, PlaceLevel, Project } from './types'

export const countryTables: Record<Country, CountryTables> = { sg: singapore, my: malaysia, th: thailand }

const marketsOf: Record<Country, Market[]> = { sg: ['sg'], my: ['my', 'sembrio'], th: ['th'] }

/** All data in the sandbox, for all markets. The services share it, so that each sees the others' changes. */
export class World {
  readonly samplePassword = samplePassword
  readonly places = new Table<Place>()
  readonly projects = new Table<Project>()
  readonly agencies = new Table<Agency>()
  readonly agents = new Table<Agent>()
  readonly listings = new Table<Listing>()
  readonly leads = new Table<Lead>()
  private readonly preparedAgents = new Set<number>()

  constructor(
    /** When the sandbox started, in ms. Dates in the sample data are relative to it. */
    readonly started: number,
    /** URL by which the app reaches the sandbox. */
    readonly address: string
  ) {
    for (const country of ['sg', 'my', 'th'] as const) {
      this.fill(this.sourceOf(country))
    }
  }

  /** Throws if there is no such agent. */
  agentNamed(username: string): Agent {
    const agent = this.agents.find(each => each.username === username)
    if (!agent) throw new Error(`There is no sample agent "${username}"`)
    return agent
  }

  /** Finds the agent by the ID that the tracking services use, which every token contains. */
  agentByTrackingId = (umstId: string): Agent | undefined => this.agents.find(each => each.umstId === umstId)

  /** Creates the agent's listings and leads at the first sign-in, if the agent is one of the `lazyAgents`. */
  prepareAgent(agent: Agent) {
    const kind = lazyKindOf(agent)
    if (!kind || this.preparedAgents.has(agent.id)) return
    this.preparedAgents.add(agent.id)
    const source = this.sourceOf(agent.country)
    const projects = this.projects.where(({ country, isUnverified }) => country === agent.country && !isUnverified)
    // Leave a large gap between the agents' listing IDs, so that new listings of other agents don't use the same IDs.
    const position = Object.keys(lazyAgents).indexOf(kind) + (agent.market === 'sembrio' ? 10 : 0)
    const firstId = source.tables.firstListingId + 500_000 + position * 10_000
    const amounts = lazyAgents[kind]
    this.addListings(source, agent, projects, firstId, [amounts.listings, amounts.leads])
  }

  /** URL of a generated image, which is different for each ID. */
  picture = (kind: PictureKind, id: number | string): string => `${this.address}/pictures/${kind}/${id}.svg`

  /** Returns a place and all places that contain it, smallest first. */
  placesAbove(placeId: string): Place[] {
    const place = this.places.get(placeId)
    return place ? [place, ...(place.parentId ? this.placesAbove(place.parentId) : [])] : []
  }

  /** Returns the place of the given level that contains a smaller place. */
  placeOfLevel(placeId: string, level: PlaceLevel): Place | undefined {
    return this.placesAbove(placeId).find(place => place.level === level)
  }

  listingsOf = (agentId: number): Listing[] => this.listings.where(listing => listing.agentId === agentId)

  /** Returns an agent's leads, newest first. */
  leadsOf = (agentId: number): Lead[] =>
    this.leads.where(lead => lead.agentId === agentId).sort((a, b) => b.updated.localeCompare(a.updated))

  /** Finds projects whose name, street or postal code contains the text. */
  searchProjects(country: Country, text: string): Project[] {
    const search = text.trim().toLowerCase()
    return this.projects.where(
      ({ country: own, name, street, postalCode, isUnverified }) =>
        own === country &&
        !isUnverified &&
        [name.en, name.th ?? '', street, postalCode].some(each => each.toLowerCase().includes(search))
    )
  }

  private fill(source: SampleSource) {
    const { country, tables } = source
    const places = makePlaces(source)
    const projects = makeProjects(source, places)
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
      for (const agent of makeAgents(source, market, agencies)) {
        const counts = amounts(agent)
        this.agents.add(agent)
        this.addListings(source, agent, projects, listingId, counts)
        listingId += counts[0]
      }
    }
  }

  private addListings(
    source: SampleSource,
    agent: Agent,
    projects: Project[],
    firstId: number,
    [listingCount, leadCount]: [number, number]
  ) {
    const listings = makeListings(source, agent, projects, firstId, listingCount)
    addStates(source, agent, listings)
    addOlderListings(projects, listings)
    addTiers(source, agent, listings)
    if (agent.username === 'agent.sg@example.com') this.makeTemporary(listings.findLast(each => each.status === 'ACT')!)
    for (const listing of listings) this.listings.add(listing)
    const leads = makeLeads(source, agent, listings, leadCount)
    for (const lead of leads) this.leads.add(lead)
    if (listings.length < 50) return
    // Make sure that one active listing has no views. Choose one without leads, because leads imply views.
    const listingsWithLeads = new Set(leads.map(({ listingId }) => listingId))
    const listingWithoutLeads = listings.findLast(({ id, status }) => status === 'ACT' && !listingsWithLeads.has(id))
    if (listingWithoutLeads) listingWithoutLeads.statistics = { impressions: 0, views: 0 }
  }

  /** Moves the listing to an unverified building, as if its agent had entered the building by hand. */
  private makeTemporary(listing: Listing) {
    const project = this.projects.get(listing.projectId)!
    listing.projectId = this.projects.add({ ...project, id: project.id + 900, isUnverified: true }).id
  }

  private sourceOf(country: Country): SampleSource {
    return { country, tables: countryTables[country], now: this.started, picture: this.picture }
  }
}

function lazyKindOf({ username }: Agent): LazyAgentKind | undefined {
  const kind = username.split('.')[0]!
  return kind in lazyAgents ? (kind as LazyAgentKind) : undefined
}

/** Returns how many listings and leads to create for an agent when the sandbox starts. */
function amounts(agent: Agent): [number, number] {
  const { username, roles } = agent
  if (username.startsWith('new.') || isFromCrowd(username) || !roles.includes('AGENT') || lazyKindOf(agent))
    return [0, 0]
  return username.startsWith('agent.') ? [56, 48] : [14, 10]
}
