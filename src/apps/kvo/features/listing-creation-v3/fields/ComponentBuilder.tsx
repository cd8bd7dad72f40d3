import { View } from 'react-native'
import type { FieldsConfig, FlowWithLabel } from '../tables/FieldConfig'
import type { FieldKey } from '../tables/names'
import componentsMap from './componentsMap'

interface ComponentBuilderProps {
  flow: readonly (FieldKey | FlowWithLabel)[]
  fieldsConfig: FieldsConfig | undefined
}

/** The fields of a module, in the order of its flow. */
export function ComponentBuilder({ flow, fieldsConfig = {} }: ComponentBuilderProps) {
  const keys = flow.flatMap(item => (typeof item === 'string' ? item : item.childrenFlow))
  return (
    <View>
      {keys.map(key => {
        const config = fieldsConfig[key]
        const Component = config && componentsMap[config.component]
        return Component && <Component key={key} data={{ ...config, isDisabled: false }} />
      })}
    </View>
  )
}
