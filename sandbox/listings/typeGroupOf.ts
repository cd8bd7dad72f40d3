import type { PropertyGroup } from '../data/types'

const industrial = ['FAC', 'LIGHT', 'WAR', 'DORM']
const plots = ['CLAND', 'CBLOC']

/** Listings tell industrial space "I" and commercial land "D" from other business space. */
export const typeGroupOf = (typeCode: string, group: string): string =>
  group !== ('C' satisfies PropertyGroup)
    ? group
    : industrial.includes(typeCode)
      ? 'I'
      : plots.includes(typeCode)
        ? 'D'
        : group
