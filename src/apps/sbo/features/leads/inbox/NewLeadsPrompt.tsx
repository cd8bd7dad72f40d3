import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useAnnouncement } from '@vimble/text/useAnnouncement'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { LEAD_MANAGEMENT_ACTIONS, useLeadManagementAnalytics } from '../useLeadManagementAnalytics'

/** Button that loads new leads. Only appears when new leads have come in. */
export function NewLeadsPrompt({ onPress }: { onPress: () => void }) {
  const { newLeadEventDetails, isLeadsLoading, isLeadsRefreshing } = useLeadManagement()
  const { sendEvent } = useLeadManagementAnalytics()
  const isShown = newLeadEventDetails.length > 0 && !isLeadsLoading
  useAnnouncement([isShown && translate('leads_new_prompt')])
  const appear = useEffectEvent(() => sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_NEW_LEADS_PROMPT_IMPRESSION))
  useEffect(() => {
    if (isShown) appear()
  }, [isShown])

  const press = () => {
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_NEW_LEADS_PROMPT_CLICK)
    onPress()
  }
  return (
    <View aria-live="polite" style={styles.place}>
      {isShown ? (
        <Button.Contained
          testID="new-leads-prompt"
          title={translate('leads_new_prompt')}
          disabled={isLeadsRefreshing}
          onPress={press}
          style={styles.prompt}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 16,
    left: 16,
    right: 16,
    zIndex: 1,
    alignItems: 'center',
    pointerEvents: 'box-none'
  },
  prompt: { borderRadius: 24, elevation: 4, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)' }
})
