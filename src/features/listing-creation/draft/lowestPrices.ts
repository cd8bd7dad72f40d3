import { BuildProfile } from '@platform/build/BuildProfile'

const malaysian = { sale: 10_000, room: 100, rent: 200 }

/** Minimum prices. Anything lower counts as a typing mistake. */
export const lowestPrices: Readonly<Record<BuildProfile, { sale: number; room: number; rent: number }>> = {
  [BuildProfile.Singapore]: { sale: 200_000, room: 200, rent: 400 },
  [BuildProfile.Malaysia]: malaysian,
  [BuildProfile.Sembrio]: malaysian,
  [BuildProfile.Thailand]: { sale: 100_000, room: 500, rent: 500 }
}

const anywhere = { sale: '0.10', rent: '0.10' }
const city = { sale: '300', rent: '1.50' }

/** Minimum prices per unit of floor area, as shown to the agent. */
export const lowestPricesPerArea: Readonly<Record<BuildProfile, { sale: string; rent: string }>> = {
  [BuildProfile.Singapore]: city,
  [BuildProfile.Malaysia]: anywhere,
  [BuildProfile.Sembrio]: anywhere,
  [BuildProfile.Thailand]: city
}
