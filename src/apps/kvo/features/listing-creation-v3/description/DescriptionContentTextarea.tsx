import { Label } from '../fields/Label'
import type { FieldProps } from '../tables/FieldConfig'

export const DescriptionContentTextarea = ({ data: { label } }: FieldProps) => <Label text={label} />
