import { inlineButtonProps } from '@vimble/foundation/inlineButtonProps'
import { Text, useVimble } from '@vimble/packages/agent-profile'
import { Switch } from '@vimble/packages/agent-profile/Switch'
import { StyleSheet, View } from 'react-native'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'

interface SellerPitchToggleProps {
  enabled: boolean
  onToggle: () => void
  onLearnMorePress: () => void
}

export function SellerPitchToggle({ enabled, onToggle, onLearnMorePress }: SellerPitchToggleProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  return (
    <View style={{ gap: spacing('x2'), marginBottom: spacing('x6') }}>
      <Text typography="label/m" role="heading">
        {t('sell_with_me')}
      </Text>
      <View style={styles.row}>
        <Text typography="body/s" color="text/neutral/primary" style={styles.texts}>
          {t('sell_with_me_toggle_description')}{' '}
          <Text
            typography="label/s"
            underline
            {...inlineButtonProps}
            testID="seller-pitch-learn-more"
            onPress={onLearnMorePress}
          >
            {t('sell_with_me_learn_more')}
          </Text>
        </Text>
        <Switch
          aria-label={t('sell_with_me')}
          testID="seller-pitch-switch"
          checked={enabled}
          onCheckedChange={onToggle}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flexShrink: 1, maxWidth: '80%' }
})
