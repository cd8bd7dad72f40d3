import { useNavigation } from '@react-navigation/native'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { useVimble } from '@vimble/packages/insights'
import { RoundButton } from '@vimble/packages/insights/Button'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTexts } from '../texts/useTexts'

/** The back button, which leaves the insights. */
export function HeaderLeft() {
  const { goBack } = useNavigation()
  const { top } = useSafeAreaInsets()
  // Gives the button a background, so that it stays visible over photos.
  const backgroundColor = useVimble().color('fill/neutral/secondary')
  return (
    <RoundButton
      small
      type="tertiary"
      aria-label={useTexts()('unifiedLPI.back')}
      testID="lpi-back"
      style={[styles.button, { top: top + 8, backgroundColor }]}
      onPress={goBack}
    >
      <ArrowLeftOutline />
    </RoundButton>
  )
}

const styles = StyleSheet.create({ button: { position: 'absolute', left: 8, zIndex: 1 } })
