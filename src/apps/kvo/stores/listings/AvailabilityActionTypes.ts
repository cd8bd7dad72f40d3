/** Codes for the availability that an agent can report for a listing. */
export const AvailabilityActionTypes = { Available: 'available', InOffer: 'in_offer', Completed: 'completed' } as const
export type AvailabilityActionType = (typeof AvailabilityActionTypes)[keyof typeof AvailabilityActionTypes]
