import type { ApolloClient } from '@apollo/client'
import { referenceData } from '../../base/codes/referenceData'
import { EXTEND_LISTING_MUTATION } from '../listings/EXTEND_LISTING_MUTATION'
import type { Listing } from '../listings/Listing'
import { PUBLISH_LISTING_MUTATION, type PublishInput } from '../listings/PUBLISH_LISTING_MUTATION'
import { READVERTISE_LISTING_MUTATION } from '../listings/READVERTISE_LISTING_MUTATION'
import { UPGRADE_LISTING_MUTATION, type UpgradeInput } from '../listings/UPGRADE_LISTING_MUTATION'

interface Tiered {
  /** The tier that the listing is to have. */
  productCode?: number
}

/** What is done to a listing for credits. Bringing it back online in its own tier is an upgrade without quotes. */
export type Order =
  | ({ action: 'upgrade'; input: UpgradeInput } & Tiered)
  | ({ action: 'publish'; input: PublishInput } & Tiered)
  | { action: 'readvertise' | 'extend'; input: { id: string } }

/** The listing of the answer, if there is one. */
export async function send(client: ApolloClient, order: Order): Promise<Listing | null | undefined> {
  switch (order.action) {
    case 'publish': {
      const { data } = await client.mutate({ mutation: PUBLISH_LISTING_MUTATION, variables: { input: order.input } })
      return data?.response?.listings?.[0]
    }
    case 'upgrade': {
      const { data } = await client.mutate({ mutation: UPGRADE_LISTING_MUTATION, variables: { input: order.input } })
      return data?.response?.listing
    }
    default: {
      const mutation = order.action === 'extend' ? EXTEND_LISTING_MUTATION : READVERTISE_LISTING_MUTATION
      const { data } = await client.mutate({ mutation, variables: { input: order.input } })
      return data?.response?.listing
    }
  }
}

const stateOf = ({ status, listingProduct, productUpgradeDate, productExpiryDate, expiryDate, statusDate }: Listing) =>
  [status?.code, listingProduct?.code, productUpgradeDate, productExpiryDate, expiryDate, statusDate].join()

/** Whether the listing shows that it was done. */
export function isDone(order: Order, before: Listing, now: Listing): boolean {
  if (order.action === 'readvertise') return now.statusDate !== before.statusDate
  if (order.action === 'extend') return now.expiryDate !== before.expiryDate
  const productCode = ('productCode' in order && order.productCode) || now.listingProduct?.code
  const isThere = now.status?.code === referenceData.statusCodes.online && now.listingProduct?.code === productCode
  return isThere && stateOf(before) !== stateOf(now)
}
