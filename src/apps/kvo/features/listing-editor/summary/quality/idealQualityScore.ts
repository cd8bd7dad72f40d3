import { Countries, type Country } from '../../../../base/constants/build'
import { PropertyTypeGroup } from '../../../../base/constants/transactions'

/** A criterion of the quality score, such as having enough photos. */
export interface QualityCriterion {
  key: string
  /** Points that the listing gets for meeting the criterion. */
  weight: number
  /** The step in which the agent can meet the criterion: "media", "detail" or "location". */
  step: string
  /** Name of the field, if the criterion has one. */
  field: string | null
  /** Property groups to which the criterion applies. An empty list means all. */
  property_type_group: string[]
}

type Row = [key: string, weight: number, step: string, more?: Partial<QualityCriterion>]

const floorPlans: Row = ['floorplans', 5, 'media', { field: 'floorplans' }]
const unitNumber: Row = ['unit_number', 1, 'detail']

const rows: Row[] = [
  ['3_user_photos', 20, 'media'],
  ['1_user_photo', 1, 'media'],
  ['videos_or_virtual_tours', 5, 'media'],
  ['description', 5, 'detail'],
  floorPlans,
  ['landarea', 3, 'detail', { property_type_group: [PropertyTypeGroup.Landed, 'D'] }],
  ['furnishing', 5, 'detail'],
  ['property', 1, 'location'],
  ['property_photo', 1, 'media'],
  ['location', 15, 'location'],
  ['price', 1, 'detail'],
  ['bedrooms', 5, 'detail'],
  ['bathrooms', 3, 'detail'],
  ['floorarea', 5, 'detail'],
  unitNumber,
  ['unit_features', 5, 'detail'],
  ['minPrice', 15, 'detail'],
  ['min_psu', 20, 'detail']
]

const without = (...left: Row[]) =>
  rows
    .filter(row => !left.includes(row))
    .map(([key, weight, step, more]) => ({ key, weight, step, field: null, property_type_group: [], ...more }))

export const SG_IDEAL_QUALITY_SCORE: QualityCriterion[] = without()
export const MY_IDEAL_QUALITY_SCORE: QualityCriterion[] = without(unitNumber)
export const TH_IDEAL_QUALITY_SCORE: QualityCriterion[] = without(unitNumber, floorPlans)

export const IDEAL_QUALITY_SCORE: Record<Country, QualityCriterion[]> = {
  [Countries.Sg]: SG_IDEAL_QUALITY_SCORE,
  [Countries.My]: MY_IDEAL_QUALITY_SCORE,
  [Countries.Th]: TH_IDEAL_QUALITY_SCORE
}
