import { randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import { createPerWorld } from '../createPerWorld'
import type { Agent } from '../data/types'
import { graphqlService } from '../graphql'
import { equityGains } from '../insights/equityGains'
import { isSelfServeDisabled, nextStepOf, packagesOf, productsOf } from '../insights/lexmireProducts'
import { errorResponse, type SignedInEnv } from '../service'
import { page } from './web-pages'

/** Service for the market-data site Lexmire. Agents sign in with the app's token, and receive a token for the site. */
export const lexmire = new Hono<SignedInEnv>()

const signedIn = createPerWorld(() => new Map<string, Agent>())

function agentOf({ world, tokens }: SignedInEnv['Variables'], appToken: string): Agent | undefined {
  const claims = tokens.read(appToken)
  return typeof claims === 'object' && claims.use === 'access' ? world.agentByTrackingId(claims.umstid) : undefined
}

lexmire.get('/agents/validate', c => {
  const { token = '', redirectPath = '/' } = c.req.query()
  const agent = agentOf(c.var, token)
  return c.html(page(`Lexmire ${redirectPath}`, `<p>${agent ? `Signed in: ${agent.fullName}` : 'Not signed in'}</p>`))
})

lexmire.get('/watch', c => c.html(page(`Film ${c.req.query('v')}`)))

lexmire.use('/api/*', async (c, next) => {
  const { variables } = await c.req.json()
  const appToken = variables?.token
  const ownToken = c.req.header('authorization')?.replace('Bearer ', '') ?? ''
  const agent = appToken === undefined ? signedIn(c.var.world).get(ownToken) : agentOf(c.var, appToken)
  if (agent?.country !== 'sg') return errorResponse(c, 401, 'UNAUTHORIZED', 'The token is missing, unknown or expired')
  c.set('agent', agent)
  await next()
})

lexmire.post(
  '/api/kvolx-platform/graphql',
  graphqlService(
    `type Query { me: Me }
    type Mutation { loginWithDorvelleV3(loginWithDorvelleInput: LoginWithDorvelleInput!): Login }
    input LoginWithDorvelleInput { dorvelleOrAcceptTermsToken: String! }
    type Login { tokens: Tokens, proceed: String, isSelfServeDisabled: Boolean, products: [Product] }
    type Tokens { accessToken: String }
    type Product {
      productId: String, productName: String, countryCode: String, isSelfServe: Boolean, productModules: [ProductModule]
    }
    type ProductModule { name: String, startDate: String, endDate: String, status: String, takeMeTherePath: String }
    type Me { isSelfServeDisabled: Boolean, selfServeSubscriptions: [Subscription] }
    type Subscription { packageModules: [PackageModule] }
    type PackageModule { subscriptionModuleStatus: String }`,
    {
      loginWithDorvelleV3: (_: unknown, { var: { world, agent, clock } }) => {
        const accessToken = randomUUID()
        signedIn(world).set(accessToken, agent)
        return {
          tokens: { accessToken },
          proceed: nextStepOf(agent),
          isSelfServeDisabled: isSelfServeDisabled(agent),
          products: productsOf(agent, clock.now())
        }
      },
      me: (_: unknown, { var: { agent } }) => ({
        isSelfServeDisabled: isSelfServeDisabled(agent),
        selfServeSubscriptions: packagesOf(agent)
      })
    }
  )
)

lexmire.post(
  '/api/agent-insights/graphql',
  graphqlService(
    `type Query { homeEquityGainSGUnitPreviewData: [Group] }
    type Group { propertyTypeGroup: String, projectName: String, records: [Record] }
    type Record { floorRange: String, address: String, annualizedGrowthPsf: Float }`,
    {
      homeEquityGainSGUnitPreviewData: (_: unknown, { var: { world, agent, clock } }) => {
        const modules = productsOf(agent, clock.now()).flatMap(({ productModules }) => productModules)
        const isSubscribed = modules.some(({ name, status }) => name === 'Scoutvale' && status === 'ACTIVE')
        return equityGains(world, isSubscribed ? 10 : 3)
      }
    }
  )
)
