import { userToggles } from '@sbo/base/user/Viewer'
import type { Agency, Agent } from '../data/types'
import { english } from './common'
import { Rejection, type SchemaPart } from './SchemaPart'
import { switchedAgents, togglesOf } from './switches'

const listingRights = [
  'canCreateListing',
  'canBulkDelete',
  'canBulkOffline',
  'canBulkReactive',
  'canBulkPublish',
  'canBulkUpgrade',
  'canBulkReAdvertise',
  'canBulkExtend'
]

interface UserInput {
  id: string
  isToggledLCv3?: boolean | null
}

const isAgent = ({ roles }: Agent) => roles.includes('AGENT')

/** GraphQL fields of the signed-in agent, and of other agents. */
export const user: SchemaPart = {
  schema: `
    extend type Query { viewer: User }
    extend type Mutation { updateUser(input: UpdateUserInput!): User }
    input UpdateUserInput { id: ID!, isToggledLCv3: Boolean }
    type User {
      id: Int!
      brantleUserName: String
      email: String
      avatar: String
      firstName: LocalizedText
      lastName: LocalizedText
      fullName: LocalizedText
      roleCodes: [Reference!]
      organisation: Organisation
      organisationId: Int
      emailVerified: Boolean
      createdDate: String
      spotPelmId: String
      permissions: Permissions
      capabilityPermission: CapabilityPermission
      capability: Capability
      isToggledLCv3: Boolean
      featureToggle: FeatureToggle
    }
    type Organisation { id: Int!, isAgency: Boolean, isBranch: Boolean, name: LocalizedText }
    type Permissions {
      accessCustomerApp: Boolean
      isAgent: Boolean
      isAdministrator: Boolean
      listing: ListingPermissions
    }
    type ListingPermissions { ${listingRights.map(name => `${name}: Boolean`).join(' ')} }
    type CapabilityPermission { canAccessQuarlo: Boolean, quarloLatestExpiryDate: String }
    type Capability { isDorvelleUser: Boolean }
    type FeatureToggle { ${userToggles.map(name => `${name}: Boolean`).join(' ')} }`,

  Query: { viewer: (_, c) => c.var.agent },
  Mutation: {
    updateUser({ input: { id, isToggledLCv3 } }: { input: UserInput }, { var: { world, agent } }) {
      if (String(id) !== String(agent.id)) throw new Rejection(403, ['PERMISSION_DENIED'], 'This is somebody else')
      if (isToggledLCv3) switchedAgents(world).add(agent.id)
      else if (isToggledLCv3 === false) switchedAgents(world).delete(agent.id)
      return agent
    }
  },

  types: {
    User: {
      brantleUserName: ({ umstId }: Agent) => umstId,
      avatar: ({ photo }: Agent) => photo,
      firstName: ({ firstName }: Agent) => english(firstName),
      lastName: ({ lastName }: Agent) => english(lastName),
      fullName: ({ fullName }: Agent) => english(fullName),
      roleCodes: (agent: Agent) => (isAgent(agent) ? [{ code: 6, label: 'Agent' }] : []),
      organisation: ({ agencyId }: Agent, _, c) => c.var.world.agencies.get(agencyId),
      organisationId: ({ agencyId }: Agent) => agencyId,
      createdDate: ({ joined }: Agent) => joined.replace('T', ' ').replace('Z', '000'),
      spotPelmId: ({ id }: Agent) => `pelm-${id}`,
      permissions: (agent: Agent) => ({
        accessCustomerApp: isAgent(agent),
        isAgent: isAgent(agent),
        isAdministrator: false,
        listing: Object.fromEntries(listingRights.map(name => [name, true]))
      }),
      capabilityPermission: ({ package: { ends } }: Agent) => ({ canAccessQuarlo: true, quarloLatestExpiryDate: ends }),
      capability: ({ otherBrandId }: Agent) => ({ isDorvelleUser: otherBrandId !== undefined }),
      isToggledLCv3: ({ id }: Agent, _, c) => switchedAgents(c.var.world).has(id),
      featureToggle: (agent: Agent, _, c) => togglesOf(c.var.world, agent)
    },
    Organisation: {
      name: ({ name }: Agency) => english(name),
      isAgency: () => true,
      isBranch: () => false
    }
  }
}
