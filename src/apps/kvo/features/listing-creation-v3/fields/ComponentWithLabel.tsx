import { Divider, useVimble } from '@vimble/packages/listing-creation'
import { StyleSheet, View } from 'react-native'
import { useConditionalRendering } from '../rules/useConditionalRendering'
import { useLcv3Selector } from '../store/useLcv3Store'
import type { FieldsConfig, FlowWithLabel } from '../tables/FieldConfig'
import { BuiltField } from './BuiltField'
import { Label } from './Label'

interface ComponentWithLabelProps {
  flowWithLabel: FlowWithLabel
  fieldsConfig: FieldsConfig
}

/** A group of fields under one heading. */
export function ComponentWithLabel({ flowWithLabel, fieldsConfig }: ComponentWithLabelProps) {
  const { label, labelInfo, childrenFlow, hideDivider, hideDividerFn, className = '' } = flowWithLabel
  const { conditionalRenderingFields, conditionalRenderingFunction } = flowWithLabel
  const { spacing } = useVimble()
  const isShown = useConditionalRendering(conditionalRenderingFields, conditionalRenderingFunction)
  const isDividerHidden = useLcv3Selector(store => hideDivider || hideDividerFn?.(store))
  if (!isShown) return null
  return (
    <View style={{ gap: spacing('x6') }}>
      {!isDividerHidden && <Divider />}
      {(label || labelInfo) && (
        <View role="heading" style={[styles.heading, { gap: spacing('x1') }]}>
          {label && <Label text={label} typography="label/l" dataAutomationId="component-group" />}
          {labelInfo && <Label text={labelInfo} typography="label/xs" dataAutomationId="component-group-info" />}
        </View>
      )}
      <View style={[{ gap: spacing('x5') }, className === 'conditionSpacing' && styles.conditionSpacing]}>
        {childrenFlow.map(key => {
          const config = fieldsConfig[key]
          return config && <BuiltField key={key} config={config} />
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  conditionSpacing: { marginTop: -8 }
})
