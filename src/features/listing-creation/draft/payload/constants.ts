/** Maps codes for air conditioning hours to whether there is central air conditioning. "PNTS": prefer not to say. */
export const CentralAirconMap: Readonly<Record<string, boolean | null>> = { '24': true, '0': false, PNTS: null }

export const TOWNSHIP_LEVEL = '700'
export const REGION_LEVEL = '200'

/** Purpose of a payload. In an update, null clears a value, and omitted values stay. */
export const ConstructorMode = { Create: 'create', Update: 'update' } as const
export type ConstructorMode = (typeof ConstructorMode)[keyof typeof ConstructorMode]
