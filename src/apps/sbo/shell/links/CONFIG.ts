import type { Feature } from '../../kit/Feature'
import { features } from '../features'

/** Which screen each path opens. */
export const CONFIG: { screens: NonNullable<Feature['links']> } = {
  screens: Object.assign({}, ...features.map(({ links }) => links))
}
