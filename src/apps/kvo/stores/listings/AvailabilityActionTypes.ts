/** What agents report of a listing, as the service names it. */
export const AvailabilityActionTypes = { Available: 'available', InOffer: 'in_offer', Completed: 'completed' } as const
export type AvailabilityActionType = (typeof AvailabilityActionTypes)[keyof typeof AvailabilityActionTypes]
