/*
 * Draws one button per entry in `channels` and reports a press through `onChoose`. It keeps no
 * selection of its own: the parent has to pass the new choice back as `chosen`, and each button
 * compares itself with that value on the next render.
 */
import { injectViewId } from '@platform/injectViewId'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { StyleSheet, View } from 'react-native'
import type { MfaMode } from '../../auth/types'
import { useLocalize } from '../../contexts/useLocalize'
import { getMfaModeText } from './mfaTexts'

interface ChannelChoiceProps {
  /**
   * Each value serves as a React key and as part of a view id, so a duplicate would clash. An
   * empty array leaves just the title.
   */
  channels: MfaMode[]
  /**
   * While this is undefined, no button is checked.
   */
  chosen?: MfaMode
  disabled?: boolean
  onChoose: (channel: MfaMode) => void
}

/** The ways in which a code can come. */
export function ChannelChoice({ channels, chosen, disabled, onChoose }: ChannelChoiceProps) {
  const { formatMessage } = useLocalize()
  // The same text is the visible title and the group's accessible name.
  const title = formatMessage({ id: 'mfa.send_by' })
  return (
    <View role="radiogroup" aria-label={title} style={styles.choice}>
      <Text typography="label/s">{title}</Text>
      <View style={styles.row}>
        {channels.map(channel => (
          <Surface.Pressable
            key={channel}
            {...injectViewId(`channel-${channel}`)}
            role="radio"
            aria-checked={channel === chosen}
            disabled={disabled}
            backgroundColor={channel === chosen ? 'fill/active/secondary' : 'surface'}
            borderColor={channel === chosen ? 'border/error/primary' : 'border/active/primary'}
            borderWidth={1}
            borderRadius="full"
            onPress={() => onChoose(channel)}
            style={styles.channel}
          >
            <Text typography="label/s">{getMfaModeText(formatMessage, channel)}</Text>
          </Surface.Pressable>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  choice: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  channel: { flexGrow: 1, height: 44, paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' }
})
