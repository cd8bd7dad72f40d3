/** Which list is open: the one with unit types, or the one with sale and rent. */
export const ModalType = { BedBath: 'bed_bath', IntentType: 'intent_type' } as const
export type ModalType = (typeof ModalType)[keyof typeof ModalType]
