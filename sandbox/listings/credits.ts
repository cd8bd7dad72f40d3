import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import { Marketplace } from '@service/wrapper-listings/Marketplace'
import type { Agent, Brand } from '../data/types'
import type { World } from '../data/World'
import { perWorld } from '../perWorld'

export type Credit = Exclude<keyof Agent['credits'], 'primeCredit'>

/** What was done for credits. */
export interface CreditUse {
  at: number
  listingId: number
  activity: 'publish' | 'upgrade' | 'extend' | 'readvertise'
  credit: Credit
  amount: number
  /** The tier that was bought, and for how many days. */
  productCode?: number
  days?: number
}

/** What each agent has spent since the start. */
const uses = perWorld(() => new Map<number, CreditUse[]>())
export const usesOf = (world: World, agent: Agent): readonly CreditUse[] => uses(world).get(agent.id) ?? []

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

/** Takes credits from the account, and keeps a record of it. Nothing when they do not reach. */
export function take(world: World, account: Agent, use: CreditUse): boolean {
  const { credit, amount } = use
  const left = account.credits[credit] - amount
  if (left < 0) return false
  // One balance of universal credits pays on both marketplaces.
  const other = credit === 'universalCredit' ? world.agents.get(account.otherBrandId) : undefined
  for (const each of other ? [account, other] : [account]) {
    each.credits[credit] = left
    if (amount > 0) uses(world).set(each.id, [use, ...(uses(world).get(each.id) ?? [])])
  }
  return true
}

/** Takes credits from the agent, or nothing when they do not reach. */
export function spend(
  world: World,
  agent: Agent,
  brand: Brand,
  currency: CurrencyTypeCode,
  amount: number,
  use: Omit<CreditUse, 'credit' | 'amount'>
): boolean {
  const account = accountOn(world, agent, brand)
  const credit = currency === CurrencyTypeCode.AdCredit ? 'adCredit' : 'universalCredit'
  return account !== undefined && take(world, account, { ...use, credit, amount })
}
