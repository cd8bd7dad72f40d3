import { Surface, useVimble } from '@vimble/packages/agent-profile'
import { Badge } from '@vimble/packages/agent-profile/Badge'
import { useAtomValue } from 'jotai'
import { useRef, useState } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import { PageSection } from '../frame/PageSection'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { agentProfileAtom } from '../state/profileAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { SellerPitchActions } from './SellerPitchActions'
import { SellerPitchInput } from './SellerPitchInput'
import { SellerPitchLearnMoreModal } from './SellerPitchLearnMoreModal'
import { SellerPitchToggle } from './SellerPitchToggle'
import { useSellWithMe } from './useSellWithMe'

/** Section with the agent's pitch to owners who are thinking of selling. */
export function SellWithMe() {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const title = t('sell_with_me')
  if (useAtomValue(agentProfileAtom)?.sellerPitch) return <SellerPitch />
  const offerUpgrade = () => navigation.navigate(Screen.PackUpgrade, { feature: title })
  return <PageSection testID="sell-with-me" title={title} editBtnProps={{ isLocked: true, onPress: offerUpgrade }} />
}

function SellerPitch() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const { state, actions } = useSellWithMe()
  const input = useRef<TextInput>(null)
  const [isExplained, setExplained] = useState(false)
  const { enabled, description, mode, validationError, isSaved, isShown } = state

  return (
    <Surface testID="sell-with-me" backgroundColor="fill/static/primary" style={{ padding: spacing('x4') }}>
      <Badge color={isShown ? 'green' : 'neutral'} type="secondary" testID="seller-pitch-badge" style={styles.badge}>
        <Badge.Text>{t(isShown ? 'seller_pitch_shown' : 'seller_pitch_hidden')}</Badge.Text>
      </Badge>
      <SellerPitchToggle enabled={enabled} onToggle={actions.toggle} onLearnMorePress={() => setExplained(true)} />
      <SellerPitchInput
        ref={input}
        description={description}
        disabled={!enabled}
        mode={mode}
        validationError={validationError}
        isSaved={isSaved}
        onChangeText={actions.setDescription}
      />
      {enabled && (
        <SellerPitchActions
          onGenerate={actions.generate}
          onSave={() => {
            if (actions.save()) input.current?.blur()
          }}
          onCancel={() => {
            actions.cancel()
            input.current?.blur()
          }}
        />
      )}
      <SellerPitchLearnMoreModal isVisible={isExplained} onClose={() => setExplained(false)} />
    </Surface>
  )
}

const styles = StyleSheet.create({ badge: { alignSelf: 'flex-start', marginBottom: 8 } })
