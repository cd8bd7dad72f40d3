import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Switch as VimbleSwitch } from '@vimble/packages/listing-creation/Switch'
import { StyleSheet, View } from 'react-native'
import { useLcv3Store } from '../../store/useLcv3Store'
import type { FieldProps } from '../../tables/FieldConfig'
import { handleLayout } from '../handleLayout'
import { Label } from '../Label'
import { useField } from '../useField'

export function Switch({ data }: FieldProps) {
  const store = useLcv3Store()
  const gap = useVimble().spacing('x3')
  const { value, change } = useField<boolean>(data)
  return (
    <View onLayout={event => handleLayout(store, data.field, event)} style={{ gap }}>
      <Label text={data.label} dataAutomationId={`${data.dataAutomationId}-optional`} />
      <View style={[styles.row, { gap }]}>
        <Text typography="caption/xs" style={styles.text}>
          {data.placeholder}
        </Text>
        <VimbleSwitch
          testID="map-view"
          style={styles.switch}
          aria-label={data.placeholder ?? data.label}
          checked={value === true}
          disabled={data.isDisabled}
          // `onCheckedChange` reports the value before the press.
          onCheckedChange={isOn => change(!isOn)}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flexShrink: 1 },
  // Cancels the switch's touch padding, which would push it away from its label.
  switch: { marginVertical: -12, marginEnd: -10 }
})
