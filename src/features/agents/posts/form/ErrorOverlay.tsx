import { ErrorWarningAlertFill } from '@vimble/icons/ErrorWarningAlertFill'
import { Icon, Text, useVimble } from '@vimble/packages/agent-profile'
import { Button } from '@vimble/packages/agent-profile/Button'
import { useAnnouncement } from '@vimble/text/useAnnouncement'
import { StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'

interface ErrorOverlayProps {
  label: string
  onRetry?: () => void
}

/** Covers an image or document, and says why it can't be published. */
export function ErrorOverlay({ label, onRetry }: ErrorOverlayProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  useAnnouncement([label])
  return (
    <View
      testID="error-overlay"
      aria-live="polite"
      style={[StyleSheet.absoluteFill, styles.layer, { gap: spacing('x2'), padding: spacing('x4') }]}
    >
      <Icon icon={ErrorWarningAlertFill} width={32} height={32} color="fill/error/primary" />
      <Text typography="body/s" color="text/static/primary" style={styles.label}>
        {label}
      </Text>
      {onRetry && (
        <Button type="primary" size="small" testID="retry-check-button" onPress={onRetry}>
          <Button.Text>{t('try_again')}</Button.Text>
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.6)'
  },
  label: { textAlign: 'center' }
})
