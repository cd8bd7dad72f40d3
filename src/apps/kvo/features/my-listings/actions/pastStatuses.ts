import { ListingStatusCodes } from '../../../base/constants/listings'

const past: readonly string[] = [ListingStatusCodes.Comp, ListingStatusCodes.Del, ListingStatusCodes.Exp]

export const isPast = ({ statusCode }: { statusCode: string }): boolean => past.includes(statusCode)
