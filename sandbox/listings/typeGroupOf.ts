import type { PropertyGroup } from '../data/types'

const industrial = ['FAC', 'LIGHT', 'WAR', 'DORM']
const plots = ['CLAND', 'CBLOC']

/** Returns a listing's property group. Only listings have "I" for industrial property and "D" for commercial land. */
export const typeGroupOf = (typeCode: string, group: string): string =>
  group !== ('C' satisfies PropertyGroup)
    ? group
    : industrial.includes(typeCode)
      ? 'I'
      : plots.includes(typeCode)
        ? 'D'
        : group
