import { Label } from '../fields/Label'
import type { FieldProps } from '../tables/FieldConfig'

export const LocationSearch = ({ data: { label } }: FieldProps) => <Label text={label} />
