import { useVimble } from '@vimble/packages/listing-creation'
import { View } from 'react-native'
import type { FieldsConfig, FlowWithLabel } from '../tables/FieldConfig'
import type { FieldKey } from '../tables/names'
import { BuiltField } from './BuiltField'
import { ComponentWithLabel } from './ComponentWithLabel'

interface ComponentBuilderProps {
  flow: readonly (FieldKey | FlowWithLabel)[]
  fieldsConfig: FieldsConfig | undefined
}

/** Renders the fields of a module in their configured order. */
export function ComponentBuilder({ flow, fieldsConfig = {} }: ComponentBuilderProps) {
  const gap = useVimble().spacing('x6')
  return (
    <View style={{ gap }}>
      {flow.map(item => {
        if (typeof item === 'object') {
          return <ComponentWithLabel key={item.id ?? item.label} flowWithLabel={item} fieldsConfig={fieldsConfig} />
        }
        const config = fieldsConfig[item]
        return config && <BuiltField key={item} config={config} />
      })}
    </View>
  )
}
