import { Surface } from '@vimble/packages/agent-profile'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { COVER_ASPECT_RATIO } from '../media/bgMediaConfig'

interface CoverFrameProps {
  /** Tells screen readers what a press does. */
  label: string
  onPress: () => void
  testID?: string
  children: ReactNode
}

/** Frame of a cover, which opens the full-screen viewer. */
export const CoverFrame = ({ children, label, ...rest }: CoverFrameProps) => (
  <Surface.Pressable role="button" aria-label={label} {...rest} style={styles.frame}>
    {children}
  </Surface.Pressable>
)

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: COVER_ASPECT_RATIO, overflow: 'hidden', justifyContent: 'center' }
})
