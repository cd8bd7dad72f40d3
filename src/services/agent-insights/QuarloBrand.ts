/** The marketplace for which transaction data is asked. */
export const QuarloBrand = { Sbo: 'sbo', Kvo: 'kvo' } as const
export type QuarloBrand = (typeof QuarloBrand)[keyof typeof QuarloBrand]
