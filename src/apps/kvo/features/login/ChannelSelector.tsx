import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { SingleChips } from '@vimble/packages/kelvaro/SingleChips'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { MfaMode } from '../../stores/auth/types'
import { getMfaModeText } from './mfaTexts'

interface ChannelSelectorProps {
  channels: MfaMode[]
  selected?: MfaMode
  disabled?: boolean
  onSelect: (channel: MfaMode) => void
}

/** Options for how to receive the sign-in code. */
export function ChannelSelector({ channels, selected, disabled, onSelect }: ChannelSelectorProps) {
  const { formatMessage } = useLocalize()
  const title = formatMessage({ id: 'mfa.send_by' })
  return (
    <View role="radiogroup" aria-label={title} style={styles.options}>
      <Text typography="label/s">{title}</Text>
      <View style={styles.row}>
        <SingleChips value={selected} disabled={disabled} onSelectionChange={({ value }) => value && onSelect(value)}>
          {channels.map(channel => (
            <SingleChips.View
              key={channel}
              {...injectViewId(`channel-${channel}`)}
              value={channel}
              style={styles.channel}
            >
              <SingleChips.View.Label>{getMfaModeText(formatMessage, channel)}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </SingleChips>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  options: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  channel: { flexGrow: 1, minHeight: 44, alignItems: 'center' }
})
