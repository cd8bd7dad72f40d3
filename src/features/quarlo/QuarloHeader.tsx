import { useNavigation } from '@react-navigation/native'
import { ChevronLeftSmallOutline } from '@vimble/icons/ChevronLeftSmallOutline'
import { Divider, Surface, Text } from '@vimble/packages/shared-features'
import { RoundButton } from '@vimble/packages/shared-features/Button'
import { StyleSheet, View } from 'react-native'
import type { QuarloNavigation } from './routes'
import { type TextKey, useTexts } from './texts/useTexts'

interface QuarloHeaderProps {
  title: TextKey
  /** Defaults to the previous screen. */
  onBack?: () => void
}

/** Header of all Quarlo screens. On the first screen, the back button leaves Quarlo. */
export function QuarloHeader({ title, onBack }: QuarloHeaderProps) {
  const t = useTexts()
  const { goBack } = useNavigation<QuarloNavigation>()
  return (
    <Surface backgroundColor="fill/neutral/secondary">
      <View style={styles.row}>
        <RoundButton
          small
          type="tertiary"
          aria-label={t('back')}
          testID="quarlo-back"
          onPress={() => (onBack ?? goBack)()}
        >
          <ChevronLeftSmallOutline />
        </RoundButton>
        <Text typography="title/xs" role="heading" numberOfLines={1} style={styles.title}>
          {t(title)}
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
