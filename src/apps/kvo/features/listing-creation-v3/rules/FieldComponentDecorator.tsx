import { type ComponentType, isValidElement, type ReactElement } from 'react'
import type { FieldProps } from '../tables/FieldConfig'
import { useConditionalRendering } from './useConditionalRendering'

interface FieldComponentDecoratorProps extends FieldProps {
  /** A component receives `data`. An element is rendered as it is. */
  FieldComponent: ComponentType<FieldProps> | ReactElement
}

/** Renders a field only while its condition is met. */
export function FieldComponentDecorator({ data, FieldComponent }: FieldComponentDecoratorProps) {
  const isShown = useConditionalRendering(data.conditionalRenderingFields, data.conditionalRenderingFunction)
  if (!isShown) return null
  return isValidElement(FieldComponent) ? FieldComponent : <FieldComponent data={data} />
}

export const getDecoratedComponent = (FieldComponent: ComponentType<FieldProps>) =>
  function DecoratedComponent({ data }: FieldProps) {
    return <FieldComponentDecorator data={data} FieldComponent={FieldComponent} />
  }
