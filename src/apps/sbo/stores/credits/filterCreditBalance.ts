import type { CreditType } from './Inventory'

interface Credits {
  type: string
  statuses?: { available?: number | null } | null
}

type Balances = readonly { provisionedBy?: readonly { provisioned?: readonly Credits[] | null }[] | null }[]

/** What the agent has left of one kind of credits. Nothing when the service does not name it. */
export const filterCreditBalance = (inventory: Balances | null | undefined, type: CreditType): number | undefined =>
  inventory
    ?.flatMap(({ provisionedBy }) => provisionedBy?.flatMap(({ provisioned }) => provisioned ?? []) ?? [])
    .find(each => each.type === type)?.statuses?.available ?? undefined
