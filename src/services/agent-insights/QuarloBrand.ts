import { Marketplace } from '../wrapper-listings/Marketplace'

/** The marketplace whose transaction data is requested. */
export const QuarloBrand = Marketplace
export type QuarloBrand = Marketplace
