/*
 * Draws the agent's photo in a square frame with rounded corners, or an icon in a frame of the
 * same size.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { useVimble } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import { useTheme } from '../../kit/theme'

interface AgentPhotoProps {
  id: string
  /**
   * Null, undefined and an empty string all lead to the placeholder.
   */
  source?: string | null
  /**
   * Side of the frame. The icon's font size is 0.6 of it, so 24 for a size of 40.
   */
  size: number
  /** Fits the whole photo into its frame, instead of cropping it. */
  isWhole?: boolean
}

/** The agent's photo, or a placeholder. */
export function AgentPhoto({ id, source, size, isWhole }: AgentPhotoProps) {
  const { colors } = useTheme()
  const { borderRadius } = useVimble()
  // Both branches use this frame, so the layout around it is the same with and without a photo.
  const frame = { width: size, height: size, borderRadius: borderRadius('small') }
  const contentFit = isWhole ? 'contain' : 'cover'
  if (source) return <Image {...injectViewId(id)} source={source} contentFit={contentFit} style={frame} />
  return (
    <View {...injectViewId(id)} style={[styles.placeholder, frame, { backgroundColor: colors.sunken }]}>
      <IconDorvelle name={IconDorvelle.icons.Human} style={{ fontSize: size * 0.6, color: colors.textThird }} />
    </View>
  )
}

const styles = StyleSheet.create({ placeholder: { alignItems: 'center', justifyContent: 'center' } })
