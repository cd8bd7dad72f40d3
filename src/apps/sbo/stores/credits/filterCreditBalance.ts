import type { CreditType } from './Inventory'

interface Credits {
  type: string
  statuses?: { available?: number | null } | null
}

type Balances = readonly { provisionedBy?: readonly { provisioned?: readonly Credits[] | null }[] | null }[]

/** Returns the agent's balance of one kind of credits. Undefined if the service doesn't list it. */
export const filterCreditBalance = (inventory: Balances | null | undefined, type: CreditType): number | undefined =>
  inventory
    ?.flatMap(({ provisionedBy }) => provisionedBy?.flatMap(({ provisioned }) => provisioned ?? []) ?? [])
    .find(each => each.type === type)?.statuses?.available ?? undefined
