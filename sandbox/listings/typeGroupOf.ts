import type { PropertyGroup } from '../data/types'

const industrial = ['FAC', 'LIGHT', 'WAR', 'DORM']
const plots = ['CLAND', 'CBLOC']

/** Returns a listing's property group. Unlike projects, listings can have "I" (industrial) or "D" (commercial land). */
export const typeGroupOf = (typeCode: string, group: string): string =>
  group !== ('C' satisfies PropertyGroup)
    ? group
    : industrial.includes(typeCode)
      ? 'I'
      : plots.includes(typeCode)
        ? 'D'
        : group
