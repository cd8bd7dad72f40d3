/*
 * Draws the flow's title bar with a single round button at its start. On the code step the button
 * goes back to the licence step through onBack, and on the other steps it closes the flow. The
 * step arrives as a prop, so the header reads no store itself and changes when its parent renders
 * again.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { ArrowLeftFill } from '@vimble/icons/ArrowLeftFill'
import { CrossedLargeCloseFill } from '@vimble/icons/CrossedLargeCloseFill'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { RoundButton } from '@vimble/packages/kelvaro/Button'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { VerificationStep } from '../../../base/constants/agentVerification'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { useCloseFlow } from './useCloseFlow'
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds'

const ids = VERIFIED_AGENTS_VIEWS_IDS.HEADER

interface VAHeaderProps {
  title: TextId
  verificationStep: VerificationStep
  /** Goes back from the code step to the licence step. */
  onBack: () => void
}

export function VAHeader({ title, verificationStep, onBack }: VAHeaderProps) {
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  // Applied to the outer Surface, so its background also fills the area under the status bar while
  // the row starts below it.
  const { top } = useSafeAreaInsets()
  const closeFlow = useCloseFlow()
  // The label, the action and the icon of the button all depend on this one flag. They must change
  // together, or a screen reader would announce something other than what a press does.
  const isCodeStep = verificationStep === VerificationStep.OtpVerification
  return (
    <Surface backgroundColor="fill/neutral/secondary" borderBottomWidth={1} style={{ paddingTop: top }}>
      <View
        {...injectViewId(ids.CONTAINER)}
        style={[styles.row, { gap: spacing('x4'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') }]}
      >
        <RoundButton
          testID={ids.BACK_BUTTON}
          aria-label={formatMessage({ id: isCodeStep ? 'common.back' : 'common.close' })}
          onPress={isCodeStep ? onBack : closeFlow}
          style={styles.button}
        >
          {isCodeStep ? <ArrowLeftFill /> : <CrossedLargeCloseFill />}
        </RoundButton>
        <Text testID={ids.TITLE_TEXT} role="heading" typography="label/l" numberOfLines={1} style={styles.title}>
          {formatMessage({ id: title })}
        </Text>
      </View>
    </Surface>
  )
}

/**
 * The button's radius is half its size, which makes it a circle. The title takes the rest of the
 * row, and since it is limited to one line, a long one is cut off there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { width: 40, height: 40, borderRadius: 20 },
  title: { flex: 1 }
})
