import { observer } from 'mobx-react-lite'
import { type ComponentType, type ReactNode, useImperativeHandle, useRef } from 'react'
import { Keyboard, View } from 'react-native'
import { useStore } from '../../../stores/StoreProvider'
import type { FieldRecord } from '../model/FieldRecord'
import type { Screen } from '../model/Screen'
import { FieldTypes } from '../rules/FieldTypes'
import { useFocusNextField } from '../stack/useFocusNextField'
import type { FieldFocus, FieldProps, GroupOverrides } from './FieldProps'
import { useChooseNewerEditor } from './useChooseNewerEditor'

interface FieldWrapperProps {
  component: ComponentType<FieldProps>
  screen: Screen
  item: FieldRecord
  componentProps?: { renderFooter?: ReactNode; disabled?: boolean }
  /** Layout that the group sets for the fields in it. */
  componentImmutableProps?: GroupOverrides
  children?: ReactNode
}

type Measure = NonNullable<NonNullable<FieldRecord['ref']['current']>['measureLayout']>

/** Renders a field from its `FieldRecord`, and writes the agent's input to the listing. */
export const Field = observer(function Field({
  component: Component,
  screen,
  item,
  componentProps: { renderFooter, disabled = false } = {},
  componentImmutableProps,
  children
}: FieldWrapperProps) {
  const { editListing } = useStore()
  const step = editListing.getScreen(screen)
  const { handleSubmitEditing } = useFocusNextField(screen, item.name)
  const chooseNewerEditor = useChooseNewerEditor()
  const view = useRef<View>(null)
  const input = useRef<FieldFocus>(null)
  useImperativeHandle(item.ref, () => ({
    focus: () => (input.current ? input.current.focus() : Keyboard.dismiss()),
    measureLayout: ((node, onSuccess, onFailure) =>
      view.current?.measureLayout(node as View, onSuccess, onFailure)) as Measure
  }))
  if (!item.isVisible) return null
  const id = `field-${item.name}`
  const { type } = item.field
  return (
    <View ref={view}>
      <Component
        ref={input}
        id={id}
        errorFieldID={`${id}-error`}
        field={item.field}
        data={item.data}
        attributes={item.attributes}
        value={item.value}
        error={step.errors.get(item.name)?.message ?? ''}
        isEditable={item.isEditable && !disabled}
        isVisible={item.isVisible}
        // Show the field's title, because the "View more" link alone doesn't say what it expands.
        showTitle={type === FieldTypes.ToggleButtonGroupViewMore || undefined}
        onValueChange={type === FieldTypes.ListingV3Toggle ? chooseNewerEditor : value => step.change(item, value)}
        onBlur={() => step.showSavedValue(item)}
        onSubmitEditing={handleSubmitEditing}
        {...componentImmutableProps}
      >
        {children}
      </Component>
      {renderFooter}
    </View>
  )
})
