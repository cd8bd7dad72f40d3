import type { FieldProps } from '../../tables/FieldConfig'
import { FeatureField } from './FeatureField'

export const UnitFeatures = ({ data }: FieldProps) => <FeatureField data={data} title={data.label} />
