import { injectViewId } from '@platform/react/injectViewId'
import { RadioGroup as Radios } from '@vimble/packages/listing-creation/RadioGroup'
import { StyleSheet, View } from 'react-native'
import { useReferenceDataMapper } from '../../rules/referenceMappers'
import type { Option } from '../../store/ReferenceData'
import type { FieldProps } from '../../tables/FieldConfig'
import { FieldFrame } from '../FieldFrame'
import { useField } from '../useField'

/** Radio buttons for a few short options, in two columns. */
export function RadioGroup({ data }: FieldProps) {
  const field = useField<Option['code']>(data)
  const options = useReferenceDataMapper(
    data.referenceDataMapperFields,
    data.referenceDataMapperFunction,
    data.children
  )
  return (
    <FieldFrame field={field}>
      <View role="radiogroup" aria-label={data.label} style={styles.radios}>
        <Radios
          labelFirst={false}
          value={field.value}
          disabled={data.isDisabled}
          onValueChange={value => field.change(value)}
        >
          {options.map(({ code, description }) => (
            <Radios.Radio
              key={String(code)}
              {...injectViewId(`${data.dataAutomationId}-${code}`)}
              value={code}
              style={styles.radio}
            >
              <Radios.Radio.Label>{description}</Radios.Radio.Label>
            </Radios.Radio>
          ))}
        </Radios>
      </View>
    </FieldFrame>
  )
}

const styles = StyleSheet.create({
  radios: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  radio: { flexGrow: 1, flexBasis: '45%', paddingHorizontal: 0, paddingVertical: 8 }
})
