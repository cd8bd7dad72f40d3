import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { ChevronLeftSmallOutline } from '@vimble/icons/ChevronLeftSmallOutline'
import { Divider, Surface, Text } from '@vimble/packages/listing-overview'
import { RoundButton } from '@vimble/packages/listing-overview/Button'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

interface VimbleHeaderProps {
  title: string
  onBack: () => void
}

/** Header of the listing overview and of its location search. */
export function VimbleHeader({ title, onBack }: VimbleHeaderProps) {
  const isNarrow = useWindowDimensions().width < 360
  return (
    <Surface backgroundColor="fill/neutral/secondary">
      <View style={styles.row}>
        <RoundButton small type="tertiary" aria-label={a11yLabel('back')} testID="performance-back" onPress={onBack}>
          <ChevronLeftSmallOutline />
        </RoundButton>
        <Text typography={isNarrow ? 'title/xs' : 'title/s'} role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      <Divider />
    </Surface>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 56, gap: 8, paddingHorizontal: 12 },
  title: { flex: 1 }
})
