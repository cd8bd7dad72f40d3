import { View } from 'react-native'
import type { FieldRecord } from '../model/FieldRecord'
import { SerializerType } from '../record/SerializerType'
import { EditListingTips, EditListingTipsLocation } from './EditListingTips'

const kinds: readonly (string | undefined)[] = [SerializerType.PropertyTypeGroup, SerializerType.NewPropertyTypeGroup]

/** Shows tips below the property type field of a building entered by hand. */
export function FormFieldFooter({ field: { field } }: { field: FieldRecord }) {
  if (!kinds.includes(field.serializer?.name)) return null
  return (
    <View style={{ marginBottom: 16 }}>
      <EditListingTips location={EditListingTipsLocation.SelectPropertyType} />
    </View>
  )
}
