/*
 * Searches the agents and agencies of the world by name, and returns the matches in pages through
 * pageOf. Each resolver combines optional filters, and a filter without a value lets every record
 * through.
 */
import { referenceData } from '@sbo/base/codes/referenceData'
import { pageOf, paginationSchema } from './pageOf'
import type { SchemaPart } from './SchemaPart'

interface UserSearch {
  keyword?: string | null
  isViewMyTeam?: boolean
  roleCode?: number
  organisationId?: number | null
  page?: number
}

interface OrganisationSearch {
  organisationTypeCode?: number | null
  searchText?: string | null
  page?: string
}

/**
 * Ignores case and surrounding spaces in the search text. An empty or missing search matches every
 * text, because every string includes the empty string.
 */
const contains = (text: string, search?: string | null) =>
  text.toLowerCase().includes((search ?? '').trim().toLowerCase())

/** GraphQL schema for searching the marketplace's agents and agencies. */
export const people: SchemaPart = {
  schema: `
    extend type Query {
      users(keyword: String, isViewMyTeam: Boolean, roleCode: Int, organisationId: Int, page: Int): UserPage
      organisations(organisationTypeCode: Int, sortBy: String, searchText: String, page: String): OrganisationPage
    }
    extend type Organisation { logo: String }
    type UserPage { data: [User!]!, pagination: Pagination! }
    type OrganisationPage { data: [Organisation!]!, pagination: Pagination! }
    ${paginationSchema}`,

  Query: {
    users({ keyword, isViewMyTeam, roleCode, organisationId, page }: UserSearch, c) {
      const { world, agent } = c.var
      // The agent's own agency takes precedence, so organisationId is ignored when isViewMyTeam is
      // set.
      const team = isViewMyTeam ? agent.agencyId : organisationId
      // Only the agent role code narrows the result. Any other role code, or none, leaves all
      // roles in.
      const found = world.agents.where(
        ({ market, agencyId, fullName, roles }) =>
          market === 'sembrio' &&
          (!team || agencyId === team) &&
          (roleCode !== referenceData.roleCodes.agent || roles.includes('AGENT')) &&
          contains(fullName, keyword)
      )
      return pageOf(found, page)
    },

    organisations({ organisationTypeCode, searchText, page }: OrganisationSearch, c) {
      // Branches get an empty page with a total of 0, whatever the search text is.
      if (organisationTypeCode === referenceData.organisationTypeCode.branch) return pageOf([])
      const found = c.var.world.agencies.where(({ country, name }) => country === 'my' && contains(name, searchText))
      return pageOf(
        found.sort((one, other) => one.name.localeCompare(other.name)),
        page
      )
    }
  }
}
