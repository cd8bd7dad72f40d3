import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { PointerIndicator } from '../../../kit/tooltip/PointerIndicator'
import { TipBubble } from '../../../kit/tooltip/TipBubble'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'

/** One-time tooltip about exporting leads. Points to the menu button, because the menu contains the export. */
export const LeadDownloadOnboardingTooltip = observer(() => {
  const { appState, leads } = useStore()
  const { formatMessage } = useLocalize()
  const [isClosed, setClosed] = useState(appState.hasLDMDownloadPopoverShown)
  if (isClosed || !leads.isLDMDownloadEnabled) return null
  const handleClose = () => {
    setClosed(true)
    change(appState, { hasLDMDownloadPopoverShown: true })
  }
  return (
    <View {...injectViewId('download-onboarding-tooltip')} style={styles.place}>
      <PointerIndicator style={styles.pointer} />
      <TipBubble
        text={formatMessage({ id: 'lead.download.onboarding_popover_text' })}
        closeId="download-onboarding-tooltip-close-icon"
        onClose={handleClose}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 70, right: 8, zIndex: 1, alignItems: 'flex-end' },
  pointer: { marginRight: 16, marginBottom: -5 }
})
