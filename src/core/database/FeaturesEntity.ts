import { json } from './columns'
import { entity, type RecordOf } from './entity'

/** The unchanged response of the features service. */
const sanitizeFeatures = (features: unknown) => features

export const featuresTableSchema = {
  features: json(sanitizeFeatures)
}

export type FeaturesEntity = RecordOf<typeof featuresTableSchema>
export const FeaturesEntity = entity('features', featuresTableSchema)
