import { useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { isSaveDisabledAtom, pitchCountAtom, SellerPitchMode, sellerPitchModeAtom } from './sellerPitchAtoms'

interface SellerPitchActionsProps {
  onSave: () => void
  onCancel: () => void
  onGenerate: () => void
}

/** Buttons to save, cancel or generate a pitch, with the number of suggestions left. */
export function SellerPitchActions({ onSave, onCancel, onGenerate }: SellerPitchActionsProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const mode = useAtomValue(sellerPitchModeAtom)
  const isSaveDisabled = useAtomValue(isSaveDisabledAtom)
  const count = useAtomValue(pitchCountAtom)
  const { remainingPitchCount: left = '–', isLimitReached = false } = count.status === 'success' ? count.data : {}
  return (
    <View style={[styles.column, { gap: spacing('x3') }]}>
      {mode !== SellerPitchMode.Saved && (
        <View style={[styles.row, { gap: spacing('x3') }]}>
          <Button size="medium" disabled={isSaveDisabled} testID="seller-pitch-save" onPress={onSave}>
            <Button.Text>{t('save')}</Button.Text>
          </Button>
          <Button type="secondary" size="medium" testID="seller-pitch-cancel" onPress={onCancel}>
            <Button.Text>{t('common.cancel')}</Button.Text>
          </Button>
        </View>
      )}
      <Button
        type="secondary"
        size="medium"
        disabled={isLimitReached || count.status === 'loading'}
        testID="seller-pitch-generate"
        onPress={onGenerate}
      >
        <Button.Text>
          {isLimitReached
            ? t('seller_none_left')
            : t(mode === SellerPitchMode.Generated ? 'seller_regenerate' : 'seller_generate', { left })}
        </Button.Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start' },
  row: { flexDirection: 'row', flexWrap: 'wrap' }
})
