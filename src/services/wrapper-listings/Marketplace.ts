export const Marketplace = {
  Kvo: 'kvo',
  Sbo: 'sbo'
} as const
export type Marketplace = (typeof Marketplace)[keyof typeof Marketplace]
