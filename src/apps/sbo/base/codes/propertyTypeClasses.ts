/**
 * Groups of property type codes. Listings in the same group have the same fields. Townhouses and hotels have no group.
 */

const highRise = [1, 2, 3, 4]
const lowRise = [5, 7, 8, 9, 31, 32, 33, 35, 36, 37, 38, 39, 40, 41, 42]
const land = [10, 11, 20, 25, 26]
const commercialLand = [20, 25, 26]
const commercialOffice = [12, 13, 14, 15, 16, 17, 18, 27, 28, 29]
const industrialFactory = [21, 22, 23, 24, 30, 43]

/** Code of a property type. Some callers pass it as a string. */
type Code = number | string | null | undefined

const isOneOf = (codes: readonly number[]) => (code: Code) => codes.includes(Number(code))

export const isHighRise = isOneOf(highRise)
export const isLowRise = isOneOf(lowRise)
export const isLandProperty = isOneOf(land)
export const isCommercialLand = isOneOf(commercialLand)
export const isCommercialOffice = isOneOf(commercialOffice)
export const isIndustrialFactory = isOneOf(industrialFactory)
