import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import type { FieldRecord } from '../model/FieldRecord'
import type { Screen } from '../model/Screen'
import { COMPONENTS_MAP } from './COMPONENTS_MAP'
import { Field } from './Field'
import { EmptyField } from './fields/EmptyField'

interface FormFieldProps {
  item: FieldRecord
  screen: Screen
  disabled?: boolean
  renderFooter?: ReactNode
}

/** A field and, for a group, its members. Only what has changed is drawn again. */
export const FormField = observer(function FormField({ item, screen, disabled, renderFooter }: FormFieldProps) {
  const common = { screen, componentProps: { renderFooter, disabled } }
  const componentOf = ({ field }: FieldRecord) => COMPONENTS_MAP[field.type] ?? EmptyField
  return (
    <Field {...common} item={item} component={componentOf(item)}>
      {item.childrens?.map(child => (
        <Field key={child.field.name} {...common} item={child} component={componentOf(child)} />
      ))}
    </Field>
  )
})
