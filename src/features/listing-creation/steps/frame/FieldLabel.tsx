import { Text, useVimble } from '@vimble/packages/listing-creation'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '../../texts/useTexts'

interface FieldLabelProps {
  children: string
  testID?: string
  /** ID that the input refers to in `aria-labelledby`. */
  nativeID?: string
  /** Adds "(optional)" to the label. */
  isOptional?: boolean
  optionalTestID?: string
  /** Styles the label as the heading of a section. */
  isHeading?: boolean
}

export function FieldLabel({ children, isOptional, optionalTestID, isHeading, ...ids }: FieldLabelProps) {
  const t = useTexts()
  const gap = useVimble().spacing('x1')
  return (
    <View style={[styles.row, { gap }]}>
      <Text {...ids} typography={isHeading ? 'label/l' : 'label/s'} role={isHeading ? 'heading' : undefined}>
        {children}
      </Text>
      {isOptional && (
        <Text typography="label/xs" testID={optionalTestID}>
          ({t('optional')})
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' } })
