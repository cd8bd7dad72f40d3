import { Label } from '../fields/Label'
import type { FieldProps } from '../tables/FieldConfig'

export const DescriptionHeadlineTextarea = ({ data: { label } }: FieldProps) => <Label text={label} />
