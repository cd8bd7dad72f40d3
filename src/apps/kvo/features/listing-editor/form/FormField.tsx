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

/** Renders a field and, for a group, the fields in it. Only fields that have changed rerender. */
export const FormField = observer(function FormField({ item, screen, disabled, renderFooter }: FormFieldProps) {
  const componentOf = ({ field }: FieldRecord) => COMPONENTS_MAP[field.type] ?? EmptyField
  return (
    <Field screen={screen} item={item} component={componentOf(item)} componentProps={{ renderFooter, disabled }}>
      {item.childrens?.map(child => (
        <Field
          key={child.field.name}
          screen={screen}
          item={child}
          component={componentOf(child)}
          componentProps={{ disabled }}
        />
      ))}
    </Field>
  )
})
