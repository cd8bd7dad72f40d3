import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import { Marketplace } from '@service/wrapper-listings/Marketplace'
import type { Agent, Brand } from '../data/types'
import type { World } from '../data/World'

/** The agent's account on a marketplace, if there is one. */
export function accountOn(world: World, agent: Agent, brand: Brand): Agent | undefined {
  return agent.brand === brand ? agent : world.agents.get(agent.otherBrandId)
}

/** The marketplaces on which the agent has an account. */
export const brandsOf = (world: World, agent: Agent): Brand[] =>
  Object.values(Marketplace).filter(brand => accountOn(world, agent, brand))

export function balanceOf(world: World, agent: Agent, brand: Brand, currency: CurrencyTypeCode): number {
  if (currency === CurrencyTypeCode.UniversalCredit) return agent.credits.universalCredit
  return accountOn(world, agent, brand)?.credits.adCredit ?? 0
}

/** Takes credits from the agent, or nothing when they do not reach. */
export function spend(world: World, agent: Agent, brand: Brand, currency: CurrencyTypeCode, amount: number): boolean {
  const left = balanceOf(world, agent, brand, currency) - amount
  const account = accountOn(world, agent, brand)
  if (left < 0 || !account) return false
  if (currency === CurrencyTypeCode.AdCredit) {
    account.credits.adCredit = left
    return true
  }
  // One balance pays on both marketplaces.
  for (const each of [agent, world.agents.get(agent.otherBrandId)]) if (each) each.credits.universalCredit = left
  return true
}
