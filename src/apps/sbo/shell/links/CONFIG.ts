import type { Feature } from '../../kit/Feature'
import { features } from '../features'

/** Deep link paths by screen. */
export const CONFIG: { screens: NonNullable<Feature['links']> } = {
  screens: Object.assign({}, ...features.map(({ links }) => links))
}
