import type { Product } from '@kvo/features/lexmire/sign-in/documents'
import type { Agent } from '../data/types'

const day = 24 * 3600 * 1000

const isOfKind = (agent: Agent, ...kinds: string[]) => kinds.includes(agent.username.split('.')[0]!)

/** Agents with company accounts can't subscribe themselves, because their company does. */
export const isSelfServeDisabled = (agent: Agent): boolean => isOfKind(agent, 'corporate')

/**
 * Returns the next step after the sign-in to Lexmire: "module" for agents with a subscription, even an expired one, or
 * "package" for agents who have to choose a subscription first.
 */
export const nextStepOf = (agent: Agent): string =>
  isOfKind(agent, 'agent', 'corporate', 'few') ? 'module' : 'package'

export const packagesOf = (agent: Agent) => {
  const statuses = isOfKind(agent, 'agent') ? ['EXPIRED', null, 'ACTIVE'] : isOfKind(agent, 'few') ? ['EXPIRED'] : []
  return [{ packageModules: statuses.map(status => status && { subscriptionModuleStatus: status }) }]
}

/** Returns an agent's subscriptions, including expired ones. */
export function productsOf(agent: Agent, now: number): Product[] {
  const module = (name: string, takeMeTherePath: string, age: number, days = 365) => ({
    name,
    startDate: new Date(now - age * day).toISOString(),
    endDate: new Date(now + (days - age) * day).toISOString(),
    status: days > age ? 'ACTIVE' : 'EXPIRED',
    takeMeTherePath
  })
  const demand = module('Most in Demand Analysis', '/most-in-demand', 200)
  const productModules = isOfKind(agent, 'agent')
    ? [module('Scoutvale', '/scoutvale', 3), demand, module('Rental Yield Analysis', '/rental-yield', 400)]
    : isOfKind(agent, 'corporate')
      ? [demand]
      : isOfKind(agent, 'few')
        ? [module('Transaction Insights', '/transaction-insights', 400)]
        : []
  return [
    {
      productId: 'lx-1',
      productName: 'Lexmire',
      countryCode: 'SG',
      isSelfServe: !isSelfServeDisabled(agent),
      productModules
    }
  ]
}
