import type { Glyph } from '@vimble/icon/Glyph'
import { PeopleUserPersonAvatarFill } from '@vimble/icons/PeopleUserPersonAvatarFill'
import { Image } from '@vimble/image/Image'
import { Surface, useVimble } from '@vimble/packages/agent-profile'
import { Avatar } from '@vimble/packages/agent-profile/Avatar'
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CALL_NOW_FRAME_SVG } from './callNowFrame'
import { FrameType } from './FrameType'

interface ProfilePhotoProps extends ComponentProps<typeof Avatar> {
  frameType?: FrameType
  /** Whether this is the large preview. */
  isXxl?: boolean
  /** Whether this photo is the selected option. Undefined if there are no options. */
  isSelected?: boolean
  /** Shown below the photo. */
  children?: ReactNode
}

const sides = { xs: 32, sm: 48, md: 64, lg: 72, xl: 120 }
const preview = { side: 210, scale: 210 / sides.xl }
const callNowFrame = `data:image/svg+xml;base64,${btoa(CALL_NOW_FRAME_SVG)}`

const Person: Glyph = props => <PeopleUserPersonAvatarFill {...props} width={72} height={72} />

/** The agent's photo in its frame. */
export function ProfilePhoto({
  frameType,
  size = 'xl',
  fallbackIcon = Person,
  isXxl = false,
  isSelected,
  onClick,
  disabled,
  children,
  style,
  testID,
  alt,
  ...rest
}: ProfilePhotoProps) {
  const { spacing, color } = useVimble()
  const ring = frameType === FrameType.Teal && { borderColor: color('border/brand/teal') }
  const side = sides[size]
  const content = (
    <View style={[styles.column, { gap: spacing('x3') }, isXxl && { transform: [{ scale: preview.scale }] }]}>
      <View>
        <Avatar
          size={size}
          fallbackIcon={fallbackIcon}
          disabled={disabled}
          alt={alt}
          {...rest}
          style={[styles.photo, ring, style]}
        />
        {frameType === FrameType.CallNow && (
          <View pointerEvents="none" aria-hidden style={[styles.frame, { marginLeft: -side / 2, width: side }]}>
            <Image src={callNowFrame} style={{ height: side }} />
          </View>
        )}
      </View>
      {children}
    </View>
  )
  const container = [styles.container, isXxl && { width: preview.side, height: preview.side }]
  if (!onClick) {
    return (
      <Surface testID={testID} style={container}>
        {content}
      </Surface>
    )
  }
  return (
    <Surface.Pressable
      role={isSelected === undefined ? 'button' : 'radio'}
      aria-checked={isSelected}
      aria-label={alt}
      testID={testID}
      disabled={disabled}
      onPress={onClick}
      style={container}
    >
      {content}
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  container: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  column: { alignItems: 'center' },
  photo: { borderWidth: 2, overflow: 'visible' },
  frame: { position: 'absolute', top: 0, left: '50%' }
})
