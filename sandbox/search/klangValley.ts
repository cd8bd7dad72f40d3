import type { World } from '../data/World'

const states = ['my-kul', 'my-sgr', 'my-pjy']

/** Returns whether a place is in the Klang Valley, which some subscription packages exclude. */
export const isInKlangValley = (world: World, placeId: string): boolean =>
  world.placesAbove(placeId).some(({ id }) => states.includes(id))
