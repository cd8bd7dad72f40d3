import { Divider, Surface, Text } from '@vimble/packages/shared-features'
import { StyleSheet, View } from 'react-native'

interface RowProps {
  title: string
  details?: string
  value?: string
  valueDetails?: string
  testID: string
  onPress?: () => void
}

/** A table row, with a title on the left and a value on the right. */
export function Row({ title, details, value, valueDetails, testID, onPress }: RowProps) {
  const content = (
    <>
      <View style={styles.column}>
        <Text typography="label/m">{title}</Text>
        {Boolean(details) && (
          <Text typography="body/xs" color="text/active/secondary">
            {details}
          </Text>
        )}
      </View>
      <View style={styles.end}>
        {Boolean(value) && <Text typography="label/m">{value}</Text>}
        {Boolean(valueDetails) && (
          <Text typography="body/xs" color="text/active/secondary">
            {valueDetails}
          </Text>
        )}
      </View>
    </>
  )
  return (
    <>
      {onPress ? (
        <Surface.Pressable
          role="button"
          backgroundColor="fill/neutral/secondary"
          testID={testID}
          style={styles.row}
          onPress={onPress}
        >
          {content}
        </Surface.Pressable>
      ) : (
        <Surface backgroundColor="fill/neutral/secondary" testID={testID} style={styles.row}>
          {content}
        </Surface>
      )}
      <Divider />
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 10
  },
  column: { flex: 1, gap: 2 },
  end: { alignItems: 'flex-end', gap: 2 }
})
