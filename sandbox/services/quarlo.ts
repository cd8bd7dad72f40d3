import type { Context } from 'hono'
import { median } from '../data/transactions'
import { graphqlService } from '../graphql'
import { areaOf, findSales, groupBy, type SalesFilter, salesByProject } from '../insights/sales'
import { findSuggestions } from '../search/findSuggestions'
import { type SignedInEnv, service } from '../service'

export const quarlo = service()

type C = Context<SignedInEnv>

const salesFilter = `
  input SalesFilter { objectType: String, objectId: String, startDate: String!, endDate: String! }
`

quarlo.post(
  '/v1/unified-search/graphql',
  graphqlService(
    `${salesFilter}
    type MonthPrice { month: String!, medianPrice: Float!, sales: Int! }
    type ProjectShare { projectId: ID!, name: String!, sales: Int! }
    type MarketShare { area: String, sales: Int!, projects: [ProjectShare!]! }
    type Query {
      medianPrice(filter: SalesFilter!): [MonthPrice!]!
      marketShare(filter: SalesFilter!, limit: Int!): MarketShare!
    }`,
    {
      medianPrice: ({ filter }: { filter: SalesFilter }, c: C) => {
        const sales = findSales(c.var.world, c.var.agent.country, filter)
        return groupBy(sales, ({ date }) => date.slice(0, 7))
          .map(([month, own]) => ({ month, medianPrice: median(own.map(({ price }) => price)), sales: own.length }))
          .sort((a, b) => a.month.localeCompare(b.month))
      },
      marketShare: ({ filter, limit }: { filter: SalesFilter; limit: number }, c: C) => {
        const { world, agent } = c.var
        const area = areaOf(world, filter)
        const sales = findSales(world, agent.country, area)
        const isChosen = (projectId: string) => filter.objectType === 'PROPERTY' && projectId === filter.objectId
        const projects = salesByProject(world, sales)
        // Always include the selected project.
        const shown = projects.filter(({ projectId }, index) => index < limit || isChosen(projectId))
        return { area: area.name, sales: sales.length, projects: shown }
      }
    }
  )
)

quarlo.post(
  '/v2/graphql',
  graphqlService(
    `${salesFilter}
    type Suggestion { objectType: String!, objectId: ID!, name: String!, description: String, kind: String }
    type Sale { id: ID!, date: String!, projectName: String!, floor: Int, area: Float, price: Float! }
    type Sales { total: Int!, items: [Sale!]! }
    type Query {
      saleSuggestions(text: String!, limit: Int!): [Suggestion!]!
      transactions(filter: SalesFilter!, page: Int!, limit: Int!): Sales!
    }`,
    {
      saleSuggestions: ({ text, limit }: { text: string; limit: number }, c: C) => {
        const { world, agent } = c.var
        return findSuggestions(world, { country: agent.country, text, withoutGroups: ['COMMERCIAL'] })
          .slice(0, limit)
          .map(({ objectType, objectId, name, description, kind }) => ({
            objectType,
            objectId,
            name: name.en,
            description: description.en,
            kind: kind.en
          }))
      },
      transactions: ({ filter, page, limit }: { filter: SalesFilter; page: number; limit: number }, c: C) => {
        const { world, agent } = c.var
        const sales = findSales(world, agent.country, filter)
        const items = sales.slice((page - 1) * limit, page * limit).map(({ id, date, projectId, home, price }) => ({
          id,
          date,
          projectName: world.projects.get(projectId)!.name.en,
          floor: home.floor,
          area: home.area,
          price
        }))
        return { total: sales.length, items }
      }
    }
  )
)
