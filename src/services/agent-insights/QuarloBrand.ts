import { Marketplace } from '../wrapper-listings/Marketplace'

/** The marketplace for which transaction data is asked. */
export const QuarloBrand = Marketplace
export type QuarloBrand = Marketplace
