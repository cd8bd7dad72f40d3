import { FIELD } from '../../../../stores/listing-editor/steps'

/** The service's names for the fields that count towards a listing's quality rating. */
export const QUALITY_FIELDS = {
  unit: 'location.unit',
  floor: 'location.floor',
  carParkNo: 'location.carParkNo',
  title: 'title',
  images: 'images'
} as const

/** Minimum lengths of a good title, not counting spaces. */
export const QUALITY_MIN_TEXT_LENGTH = { enTitle: 30, zhTitle: 12 } as const

const MIN_IMAGES = 5
const MIN_IMAGE_SIDE = 800

interface Size {
  width?: number | null
  height?: number | null
}

interface QualityRecord {
  /** Fields that aren't good enough for the service's quality rating. Contains values of `QUALITY_FIELDS`. */
  missingFields?: readonly string[] | null
}

export const removeSpaceBr = <T extends string | null | undefined>(text: T) => text?.replace(/\s/g, '') as T

const isLarge = ({ width, height }: Size) => (width ?? 0) >= MIN_IMAGE_SIDE || (height ?? 0) >= MIN_IMAGE_SIDE

export const step4ImageQuality = (images?: readonly Size[] | null): boolean =>
  (images ?? []).filter(isLarge).length >= MIN_IMAGES

/** Returns whether the value that the agent has entered counts towards the listing's quality rating. */
export function isUnlocked(field: string, value: unknown, language?: string): boolean {
  if (field === FIELD.title) {
    const { enTitle, zhTitle } = QUALITY_MIN_TEXT_LENGTH
    const length = typeof value === 'string' ? removeSpaceBr(value).length : 0
    return length >= (language === 'en_GB' ? enTitle : zhTitle)
  }
  if (field === FIELD.images) return step4ImageQuality(value as readonly Size[] | null)
  return Boolean(value)
}

/**
 * Returns which parts of a saved listing meet the service's quality standard. All are false if the service returns no
 * list of missing fields.
 */
export function qualityUnlock(quality?: QualityRecord | null) {
  const missing = quality?.missingFields
  const has = (...paths: string[]) => Boolean(missing) && !paths.some(path => missing!.includes(path))
  return {
    unlockStep2: has(QUALITY_FIELDS.unit, QUALITY_FIELDS.floor),
    unlockTitleStep4: has(QUALITY_FIELDS.title),
    unlockImageStep4: has(QUALITY_FIELDS.images)
  }
}
