import type { FieldProps } from '../../tables/FieldConfig'
import { Input } from './Input'

export const CorporateCeaEmail = ({ data }: FieldProps) => (
  <Input data={data} inputMode="email" autoCapitalize="none" autoCorrect={false} />
)
