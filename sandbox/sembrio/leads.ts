/*
 * Answers GraphQL queries about an agent's enquiries and marks enquiries as read, working on the
 * leads and listings in the shared world. The resolvers take the agent from the request context
 * and reach leads through `leadsOf` or by comparing `agentId`, so an agent sees only their own. A
 * list is filtered first and then cut to a page, and only the leads on that page are expanded into
 * full records. A record joins the lead with the insights from `leadRecord` and, if its listing is
 * found, with the converted listing. The mutation sets `isRead` in place, which the unread count
 * and the unread filter then see.
 */
import { referenceData } from '@sbo/base/codes/referenceData'
import type { Lead, Listing, Project } from '../data/types'
import type { World } from '../data/World'
import { typeOf } from '../leads/findLeads'
import { enquirerKey, leadRecord, mobileHashOf } from '../leads/leadRecord'
import { sourceOf } from '../leads/sourceOf'
import { formatAddress, formatPrice } from '../listings/texts'
import { stateCodes } from './listing'
import { pageOf } from './pageOf'
import { propertyTypeOf } from './projects'
import { Rejection, type SchemaPart } from './SchemaPart'

/**
 * Null, undefined and empty texts all mean that a filter is not set. `source`, `leadQuality`,
 * `role` and `leadType` can hold several values separated by commas.
 */
interface ListArguments {
  listingId?: string | null
  consumerEmail?: string | null
  consumerMobileHash?: string | null
  source?: string | null
  leadQuality?: string | null
  role?: string | null
  leadType?: string | null
  unread?: string | null
  startDate?: string | null
  endDate?: string | null
  page?: string | null
  limit?: number | null
}

/**
 * The keys are the results of `typeOf`; the values are the names that the `leadType` filter must
 * use.
 */
const leadTypes = { ACTIVE: 'ACTIVE_LISTING', INACTIVE: 'INACTIVE_LISTING', PROFILE: 'AGENT_PROFILE' }
/**
 * Intents without an entry here are reported as "OTHER" by `recordOf`.
 */
const intents: Partial<Record<Lead['intent'], string>> = { BUY: 'BUY', SELL: 'SALE' }
const { squarefeet } = referenceData.measurementCodes

/** Returns whether the comma-separated list contains the value. An empty list matches everything. */
const matchesList = (list: string | null | undefined, value: string) => !list || list.split(',').includes(value)

/**
 * Used for both the `role` filter and the `leadRole` in the response, so that a lead found by a
 * role also shows that role.
 */
const roleOf = ({ isFromAgent }: Lead) => (isFromAgent ? 'AGENT' : 'CONSUMER')

/**
 * A lead must pass all filters. Only the value "NEW" restricts the list to unread leads; other
 * values of `unread` have no effect. Dates are compared as text. `endDate` is compared with the
 * first ten characters of `updated` only, so that a lead updated at 15:00 on the end date still
 * counts. With the full text, the time would make it sort after the plain date.
 */
const matchesFilters = (world: World, lead: Lead, filters: ListArguments) =>
  matchesList(filters.leadQuality, lead.quality) &&
  matchesList(filters.source, sourceOf(lead)) &&
  matchesList(filters.role, roleOf(lead)) &&
  matchesList(filters.leadType, leadTypes[typeOf(world, lead)]) &&
  (filters.unread !== 'NEW' || !lead.isRead) &&
  (!filters.listingId || filters.listingId === String(lead.listingId)) &&
  (!filters.consumerEmail || filters.consumerEmail === lead.email) &&
  (!filters.consumerMobileHash || filters.consumerMobileHash === mobileHashOf(lead)) &&
  (!filters.startDate || filters.startDate <= lead.updated) &&
  (!filters.endDate || lead.updated.slice(0, 10) <= filters.endDate)

/**
 * A missing area and an area of 0 both give null. 1200 gives the text "1,200 sq.ft", with the
 * plain number in `value`.
 */
const area = (value?: number) =>
  value ? { measurementUnit: { code: squarefeet }, text: `${value.toLocaleString('en')} sq.ft`, value } : null

/**
 * Looks a name up by its code, the reverse of how the table is keyed. If two names shared a code,
 * the first would win; an unknown code gives undefined.
 */
const nameOf = (codes: Record<string, number>, code: number) => Object.keys(codes).find(name => codes[name] === code)
/**
 * Only undefined becomes null. The number 0 is kept as the text "0", so a listing without
 * bathrooms still shows a count.
 */
const toText = (text?: string | number) => (text === undefined ? null : { text: String(text) })

/** Returns the number of bedrooms, or "Studio". Undefined for shops and offices. */
const bedroomsOf = ({ bedrooms }: Listing, project?: Project) =>
  bedrooms || (project?.group === 'C' ? undefined : 'Studio')

/**
 * Describes the rooms in one line. Three bedrooms and one bathroom give "3 bedrooms, 1 bathroom";
 * no bedrooms in a home gives "Studio, 1 bathroom".
 */
function configurationOf(listing: Listing, project?: Project): string {
  const counted = (count: number, room: string) => `${count} ${room}${count === 1 ? '' : 's'}`
  const bedrooms = bedroomsOf(listing, project)
  const parts = [typeof bedrooms === 'number' ? counted(bedrooms, 'bedroom') : bedrooms]
  // The filter drops the undefined bedroom part of shops and offices, leaving for example "2
  // bathrooms". A count of zero stays, because "0 bathrooms" is a non-empty text.
  return [...parts, counted(listing.bathrooms, 'bathroom')].filter(Boolean).join(', ')
}

/** Converts a lead's listing to the format of the service's response, with texts in one language. */
function listingOf(world: World, listing: Listing) {
  // The project can be undefined. The texts that depend on it then become null, but a listing with
  // no bedrooms still counts as a studio.
  const project = world.projects.get(listing.projectId)
  const level = (name: 'state' | 'city' | 'township') => toText(world.placeOfLevel(listing.placeId, name)?.name.en)
  // One price object serves both kinds of listing: it is returned as either `salePrice` or
  // `rentPrice`, and the other field is null.
  const price = { currencyCode: 'MYR', fixed: listing.price }
  const isForSale = listing.type === 'SALE'
  // Several statuses share one code, so the text found from this code names the group, not the
  // exact status. A paused listing reads the same as a suspended one.
  const status = stateCodes[listing.status]
  return {
    id: listing.id,
    agentId: listing.agentId,
    formattedTitle: listing.title.en,
    channel: isForSale ? { text: 'Sale', code: 1 } : { text: 'Rent', code: 2 },
    propertyType: toText(propertyTypeOf(project)?.label),
    status: { text: nameOf(referenceData.statusCodes, status), code: status },
    salePrice: isForSale ? price : null,
    rentPrice: isForSale ? null : price,
    bedroom: toText(bedroomsOf(listing, project)),
    bathroom: toText(listing.bathrooms),
    description: listing.description.en,
    images: listing.media.filter(({ kind }) => kind === 'photo').map(({ url }) => ({ url })),
    landArea: area(listing.landArea),
    builtUp: area(listing.floorArea),
    location: {
      formattedAddress: formatAddress(world, listing),
      level1: level('state'),
      level2: level('city'),
      level3: level('township'),
      level5: toText(project?.name.en),
      postalCode: toText(project?.postalCode)
    }
  }
}

/**
 * Builds the full response for one lead. The listing may be missing, in which case the preferences
 * and the listing details are left out while the enquirer and the insights remain.
 */
function recordOf(world: World, lead: Lead) {
  const { leadInsights, isCrossListingActive } = leadRecord(world, lead, 'en')
  const listing = world.listings.get(lead.listingId)
  const project = listing && world.projects.get(listing.projectId)
  // Takes the last entry of the history as the start of the search, so this relies on `leadRecord`
  // putting the newest contact first.
  const oldest = leadInsights?.interestHistory?.at(-1)?.contactDate
  return {
    id: lead.id,
    createdDate: lead.created,
    updatedDate: lead.updated,
    sources: [sourceOf(lead)],
    type: lead.type,
    isCrossListingActive,
    targetUserLegacyIdSbo: String(lead.agentId),
    marketplace: lead.brand,
    enquirer: { name: lead.name, email: lead.email, mobile: lead.phone, whatsappUsername: lead.whatsappName },
    isVerified: Boolean(lead.email),
    isRead: lead.isRead,
    intentType: intents[lead.intent] ?? 'OTHER',
    insights: {
      leadRole: roleOf(lead),
      searchingSince: oldest,
      recentAgentContacts: leadInsights?.recentAgentContacts,
      qualityType: lead.quality,
      histories: leadInsights?.interestHistory?.map(({ contactDate, contactSource }) => ({
        source: contactSource,
        timestamp: contactDate
      })),
      preferences: listing && [
        {
          listing: {
            priceDesc: `Around ${formatPrice(listing)}`,
            locationDesc: leadInsights?.prefDistrictName1,
            propertyTypeDesc: propertyTypeOf(project)?.label,
            configurationDesc: configurationOf(listing, project)
          }
        }
      ]
    },
    listingDetail: listing && listingOf(world, listing),
    listingPreviewLink: listing && lead.brand === 'sbo' && `${world.address}/sembrio-web/pro/v3/listings/${listing.id}`
  }
}

/** Returns whether one of the texts contains the search term. Numbers are compared by their digits. */
function matchesSearch(search: string, ...texts: (string | undefined)[]): boolean {
  // Only a search made of digits, spaces, plus signs and hyphens is compared by digits. "012-345"
  // becomes "012345", which is found in "+60 12-345 678" because that becomes "6012345678". A lone
  // "-" leaves no digits and so skips this comparison, which would otherwise match every text. The
  // search must already be in lower case, because only the texts are converted here.
  const digits = /^[\d\s+-]+$/.test(search) && search.replace(/\D/g, '')
  return texts.some(
    text => text?.toLowerCase().includes(search) || (digits && text?.replace(/\D/g, '').includes(digits))
  )
}

/** GraphQL schema for enquiries about the agent and their listings. */
export const leads: SchemaPart = {
  schema: `
    extend type Query {
      leadCountV2: LeadCount
      leadV2(id: ID!): Lead
      leadListV2(
        listingId: String
        consumerEmail: String
        consumerMobileHash: String
        source: String
        leadQuality: String
        role: String
        leadType: String
        startDate: String
        endDate: String
        unread: String
        page: String
        limit: Int
        offset: Int
      ): LeadPage
      leadSearchV2(freeText: String): LeadSearch
    }
    extend type Mutation { readLeadV2(input: ReadLeadV2Input!): ReadLeads }
    input ReadLeadV2Input { leadList: [ID!]! }
    type ReadLeads { isLeadListMarked: Boolean }
    type LeadCount { unread: Int }
    type LeadPage { data: [Lead!], pagination: Pagination }
    type LeadSearch { enquirers: [LeadEnquirer!], listingDetails: [LeadListing!] }
    type LeadEnquirer { name: String, email: String, mobile: String, mobileHash: String, whatsappUsername: String }
    type Lead {
      id: ID!
      createdDate: String
      updatedDate: String
      sources: [String!]
      type: String
      isCrossListingActive: Boolean
      targetUserLegacyIdSbo: String
      marketplace: String
      enquirer: LeadEnquirer
      isVerified: Boolean
      isRead: Boolean
      insights: LeadInsights
      intentType: String
      listingDetail: LeadListing
      listingPreviewLink: String
    }
    type LeadInsights {
      leadRole: String
      searchingSince: String
      recentAgentContacts: Int
      qualityType: String
      histories: [LeadHistory!]
      preferences: [LeadPreference!]
    }
    type LeadHistory { source: String, timestamp: String }
    type LeadPreference { listing: LeadPreferredListing }
    type LeadPreferredListing {
      priceDesc: String
      locationDesc: String
      propertyTypeDesc: String
      configurationDesc: String
    }
    type LeadListing {
      id: ID
      agentId: ID
      formattedTitle: String
      channel: LeadText
      propertyType: LeadText
      status: LeadText
      salePrice: Price
      rentPrice: Price
      bedroom: LeadText
      bathroom: LeadText
      description: String
      images: [LeadImage!]
      landArea: LeadArea
      builtUp: LeadArea
      location: LeadLocation
    }
    type LeadText { text: String, code: Int }
    type LeadImage { url: String }
    type LeadArea { measurementUnit: LeadText, text: String, value: Float }
    type LeadLocation {
      formattedAddress: String
      level1: LeadText
      level2: LeadText
      level3: LeadText
      level4: LeadText
      level5: LeadText
      postalCode: LeadText
    }`,

  Query: {
    leadCountV2: (_, c) => ({ unread: c.var.world.leadsOf(c.var.agent.id).filter(({ isRead }) => !isRead).length }),

    leadV2({ id }: { id: string }, c) {
      const { world, agent } = c.var
      const lead = world.leads.get(id)
      // A lead that does not exist and a lead of another agent give the same error, so the answer
      // does not reveal which IDs are in use.
      if (lead?.agentId !== agent.id) throw new Rejection(404, ['LEAD_NOT_FOUND'], 'The agent has no such lead')
      return recordOf(world, lead)
    },

    leadListV2(filters: ListArguments, c) {
      const { world, agent } = c.var
      const found = world.leadsOf(agent.id).filter(lead => matchesFilters(world, lead, filters))
      // Turns a null limit into undefined, because a parameter default replaces only undefined.
      const { data, pagination } = pageOf(found, filters.page, filters.limit ?? undefined)
      return { data: data.map(lead => recordOf(world, lead)), pagination }
    },

    leadSearchV2({ freeText }: { freeText?: string | null }, c) {
      const { world, agent } = c.var
      // A missing search term becomes an empty text, which is contained in any text. The search
      // then returns all enquirers and all listings with leads.
      const search = (freeText ?? '').trim().toLowerCase()
      const all = world.leadsOf(agent.id)
      const matching = all.filter(({ name, email, phone }) => matchesSearch(search, name, email, phone))
      // Built from all leads, not from the matching ones, so a listing is found by its own ID or
      // title even if none of its enquirers match the search.
      const listingsWithLeads = new Set(all.map(({ listingId }) => listingId))
      // The map keeps the position of a person's first matching lead but the contact details of
      // the last one, because setting an existing key replaces only the value.
      return {
        // List each person only once, even after several enquiries.
        enquirers: [...new Map(matching.map(lead => [enquirerKey(lead), lead])).values()].map(lead => ({
          name: lead.name,
          email: lead.email,
          mobile: lead.phone,
          mobileHash: mobileHashOf(lead)
        })),
        listingDetails: world
          .listingsOf(agent.id)
          .filter(({ id, title }) => listingsWithLeads.has(id) && matchesSearch(search, String(id), title.en))
          .map(listing => listingOf(world, listing))
      }
    }
  },

  Mutation: {
    readLeadV2({ input }: { input: { leadList: string[] } }, c) {
      const { world, agent } = c.var
      const leads = input.leadList.map(id => world.leads.get(id))
      // Checks the whole list before changing anything, so one unknown or foreign ID leaves all
      // the leads unread. This check also makes the `lead!` below valid.
      if (leads.some(lead => lead?.agentId !== agent.id)) {
        throw new Rejection(404, ['LEAD_NOT_FOUND'], 'The agent has no such lead')
      }
      for (const lead of leads) lead!.isRead = true
      return { isLeadListMarked: true }
    }
  }
}
