import type { ComponentType } from 'react'
import { DescriptionContentTextarea } from '../description/DescriptionContentTextarea'
import { DescriptionHeadlineTextarea } from '../description/DescriptionHeadlineTextarea'
import { LocationSearch } from '../location/LocationSearch'
import { getDecoratedComponent } from '../rules/FieldComponentDecorator'
import type { FieldProps } from '../tables/FieldConfig'
import { type ComponentName, ComponentsMapEnum } from '../tables/names'

const componentsMap: Readonly<Partial<Record<ComponentName, ComponentType<FieldProps>>>> = {
  [ComponentsMapEnum.LocationSearch]: getDecoratedComponent(LocationSearch),
  [ComponentsMapEnum.DescriptionHeadingTextarea]: getDecoratedComponent(DescriptionHeadlineTextarea),
  [ComponentsMapEnum.DescriptionContentTextarea]: getDecoratedComponent(DescriptionContentTextarea)
}

export default componentsMap
