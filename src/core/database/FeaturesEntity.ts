import { json } from './columns'
import { entity, type RecordOf } from './entity'

/** The answer of the features service, as it came. */
const sanitizeFeatures = (features: unknown) => features

export const featuresTableSchema = {
  features: json(sanitizeFeatures)
}

export type FeaturesEntity = RecordOf<typeof featuresTableSchema>
export const FeaturesEntity = entity('features', featuresTableSchema)
