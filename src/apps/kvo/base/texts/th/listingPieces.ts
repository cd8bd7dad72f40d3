import type { listingPieces as en } from '../en/listingPieces'

export const listingPieces: typeof en = {}
