import { type ComponentType, isValidElement, type ReactElement } from 'react'
import type { FieldProps } from '../tables/FieldConfig'
import { useConditionalRendering } from './useConditionalRendering'

interface FieldComponentDecoratorProps extends FieldProps {
  /** A component gets the record of the field; an element is drawn as it is. */
  FieldComponent: ComponentType<FieldProps> | ReactElement
}

/** Draws a field while its condition says so. */
export function FieldComponentDecorator({ data, FieldComponent }: FieldComponentDecoratorProps) {
  const isShown = useConditionalRendering(data.conditionalRenderingFields, data.conditionalRenderingFunction)
  if (!isShown) return null
  return isValidElement(FieldComponent) ? FieldComponent : <FieldComponent data={data} />
}

export const getDecoratedComponent = (FieldComponent: ComponentType<FieldProps>) =>
  function DecoratedComponent({ data }: FieldProps) {
    return <FieldComponentDecorator data={data} FieldComponent={FieldComponent} />
  }
