import type { Feature } from '../../kit/Feature'
import { en } from './texts/en'
import { th } from './texts/th'

type MediaTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends MediaTexts {}
}

/** Access to the phone's photos and videos. */
export const deviceMedia: Feature = { texts: { en, th } }
