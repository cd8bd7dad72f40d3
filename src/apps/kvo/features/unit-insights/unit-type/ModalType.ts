/** Lists that can be open: the unit types, or sale and rent. */
export const ModalType = { BedBath: 'bed_bath', IntentType: 'intent_type' } as const
export type ModalType = (typeof ModalType)[keyof typeof ModalType]
