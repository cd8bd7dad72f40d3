import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { View } from 'react-native'
import { useReferenceDataMapper } from '../../rules/referenceMappers'
import { useLcv3Store, useStoreValue } from '../../store/useLcv3Store'
import type { FieldProps } from '../../tables/FieldConfig'
import { handleLayout } from '../handleLayout'
import { Label } from '../Label'

/** A read-only value. */
export function StaticText({ data }: FieldProps) {
  const { field, label, dataAutomationId: id } = data
  const store = useLcv3Store()
  const gap = useVimble().spacing('x3')
  const value = useStoreValue(field) ?? null
  const options = useReferenceDataMapper(
    data.referenceDataMapperFields,
    data.referenceDataMapperFunction,
    data.children
  )
  const text = options.length > 0 ? options.find(({ code }) => code === value)?.description : String(value ?? '')
  return (
    <View {...injectViewId(id)} onLayout={event => handleLayout(store, field, event)} style={{ gap }}>
      <Label text={label} dataAutomationId={`${id}-optional`} />
      <Text {...injectViewId(`${id}-text`)} typography="body/s">
        {text}
      </Text>
    </View>
  )
}
