import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { TextField } from '../../../kit/form/TextField'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { Text } from '../../../kit/text/Text'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import { videoErrorOf } from './videoLink'

interface VideoSectionProps {
  /** Whether this is the older listing editor. It has its own error messages, and also shows one for an empty link. */
  isOlder: boolean
  onLayout: (event: LayoutChangeEvent) => void
}

const newer = { notYoutube: 'video_url_error_message', multiple: 'video_multiple_url_error_message' } as const
const older = { notYoutube: 'video_legacy_not_youtube', multiple: 'video_legacy_multiple' } as const

export function VideoSection({ isOlder, onLayout }: VideoSectionProps) {
  const { videoObject, setVideoObject } = useListingsCreation()
  const [video] = videoObject.videos
  const change = (url: string) => {
    const videoError = url.trim() || isOlder ? videoErrorOf(url) : undefined
    const error = videoError ? translate((isOlder ? older : newer)[videoError]) : ''
    setVideoObject({ videos: [{ id: video?.id ?? '', url }], error })
  }
  return (
    <View onLayout={onLayout} style={{ gap: 8 }}>
      <TextField
        label={translate('video')}
        placeholder={translate('video_placeholder')}
        value={video?.url ?? ''}
        errorMessage={videoObject.error}
        onChangeText={change}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
      />
      <Text style={styles.text}>{translate('video_description')}</Text>
    </View>
  )
}

const styles = StyleSheet.create({ text: { ...Fonts.weight300_14, lineHeight: 20, color: Colors.text02 } })
