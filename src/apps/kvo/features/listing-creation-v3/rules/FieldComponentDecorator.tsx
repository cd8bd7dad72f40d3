import type { ComponentType } from 'react'
import type { FieldProps } from '../tables/FieldConfig'
import { useConditionalRendering } from './useConditionalRendering'

interface FieldComponentDecoratorProps extends FieldProps {
  FieldComponent: ComponentType<FieldProps>
}

/** Draws a field while its condition says so. */
export function FieldComponentDecorator({ data, FieldComponent }: FieldComponentDecoratorProps) {
  const isShown = useConditionalRendering(data.conditionalRenderingFields, data.conditionalRenderingFunction)
  return isShown && <FieldComponent data={data} />
}

export const getDecoratedComponent = (FieldComponent: ComponentType<FieldProps>) =>
  function DecoratedComponent({ data }: FieldProps) {
    return <FieldComponentDecorator data={data} FieldComponent={FieldComponent} />
  }
