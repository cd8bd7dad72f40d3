import { json } from './columns'
import { entity, type RecordOf } from './entity'

/** Stores the response of the features service as it is, without any checks. */
const sanitizeFeatures = (features: unknown) => features

export const featuresTableSchema = {
  features: json(sanitizeFeatures)
}

export type FeaturesEntity = RecordOf<typeof featuresTableSchema>
export const FeaturesEntity = entity('features', featuresTableSchema)
