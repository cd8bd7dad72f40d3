import { FIELD } from '../../../../stores/listing-editor/steps'

/** The service's names for fields that improve a listing. */
export const QUALITY_FIELDS = {
  unit: 'location.unit',
  floor: 'location.floor',
  carParkNo: 'location.carParkNo',
  title: 'title',
  images: 'images'
} as const

/** Minimum lengths, without spaces. */
export const QUALITY_MIN_TEXT_LENGTH = { enTitle: 30, zhTitle: 12 } as const

const MIN_IMAGES = 5
const MIN_IMAGE_SIDE = 800

interface Size {
  width?: number | null
  height?: number | null
}

interface QualityRecord {
  /** Values of `QUALITY_FIELDS`. */
  missingFields?: readonly string[] | null
}

export const removeSpaceBr = <T extends string | null | undefined>(text: T) => text?.replace(/\s/g, '') as T

const isLarge = ({ width, height }: Size) => (width ?? 0) >= MIN_IMAGE_SIDE || (height ?? 0) >= MIN_IMAGE_SIDE

export const step4ImageQuality = (images?: readonly Size[] | null): boolean =>
  (images ?? []).filter(isLarge).length >= MIN_IMAGES

/** Returns whether a value that the agent has entered is good enough. */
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
 * Returns which parts of a saved listing are good enough, as rated by the service. All are false if the service returns
 * no list.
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
