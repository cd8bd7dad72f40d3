import { DownloadFileDownOutline } from '@vimble/icons/DownloadFileDownOutline'
import { SharerightOutline } from '@vimble/icons/SharerightOutline'
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { Button } from '../../../kit/button/Button'
import { WhatsAppOutlined } from '../../../kit/icons/WhatsAppOutlined'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { Video } from '../../../kit/video/Video'
import { type AiVideoProps, useAiVideoActions } from './useAiVideoActions'

interface ActionProps {
  id: string
  title: TextId
  Icon: ComponentType<{ width?: number; height?: number; fill?: string }>
  disabled?: boolean
  onPress: () => void
}

function Action({ id, title, Icon, disabled = false, onPress }: ActionProps) {
  const { formatMessage } = useLocalize()
  const { typography } = useTheme()
  return (
    <Touchable
      id={id}
      disabled={disabled}
      withThrottle
      style={[styles.action, disabled && styles.busy]}
      onPress={onPress}
    >
      <Icon width={24} height={24} fill={String(typography.bodyRegular2.color)} />
      <Text type={Text.types.BodyRegular3} style={styles.name}>
        {formatMessage({ id: title })}
      </Text>
    </Touchable>
  )
}

/** Plays a listing's AI video, which the agent can save, share or regenerate. */
export function AiVideoSheet(props: AiVideoProps) {
  const { aiVideoUrl, isVisible, onClose } = props
  const { formatMessage } = useLocalize()
  const { isLoading, isSharing, regenerateApiCall, downloadVideo, globalShare, shareOnWhatsapp } =
    useAiVideoActions(props)
  const title = formatMessage({ id: 'aivideo.title' })
  return (
    <BottomModalView id="ai-video" title={title} isVisible={isVisible} onClosePress={onClose} onDismiss={onClose}>
      <Video id="ai-video-player" source={aiVideoUrl} aria-label={title} style={styles.video} />
      <View style={styles.actions}>
        <Action
          id="ai-video-download"
          title="aivideo.download"
          Icon={DownloadFileDownOutline}
          onPress={downloadVideo}
        />
        <Action
          id="ai-video-share"
          title="aivideo.share"
          Icon={SharerightOutline}
          disabled={isSharing}
          onPress={globalShare}
        />
        <Action
          id="ai-video-whatsapp"
          title="aivideo.whatsapp"
          Icon={WhatsAppOutlined}
          disabled={isSharing}
          onPress={shareOnWhatsapp}
        />
      </View>
      <Button
        id="ai-video-regenerate"
        type={Button.types.Bordered}
        title={{ name: formatMessage({ id: 'aivideo.regenerate' }) }}
        isLoading={isLoading}
        onPress={regenerateApiCall}
      />
    </BottomModalView>
  )
}

const styles = StyleSheet.create({
  video: { width: '100%', aspectRatio: 16 / 9, borderRadius: 8 },
  actions: { flexDirection: 'row', columnGap: 8, marginVertical: 12 },
  action: { flex: 1, alignItems: 'center', rowGap: 4, paddingVertical: 8 },
  busy: { opacity: 0.5 },
  name: { textAlign: 'center' }
})
