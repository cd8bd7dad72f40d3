import type { World } from '../data/World'

const states = ['my-kul', 'my-sgr', 'my-pjy']

/** The Klang Valley has its own packages: agents of the other states post outside it only. */
export const isInKlangValley = (world: World, placeId: string): boolean =>
  world.placesAbove(placeId).some(({ id }) => states.includes(id))
