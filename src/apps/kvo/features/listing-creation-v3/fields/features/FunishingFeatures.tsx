import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { FieldProps } from '../../tables/FieldConfig'
import { FeatureField } from './FeatureField'

export const FunishingFeatures = ({ data }: FieldProps) => (
  <FeatureField data={data} title={useLocalize().formatMessage({ id: 'furnishing.title' })} />
)
