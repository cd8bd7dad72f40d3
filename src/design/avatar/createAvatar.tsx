import { PeopleCircleUserPersonAvatar2Fill } from '@vimble/icons/PeopleCircleUserPersonAvatar2Fill'
import { useState } from 'react'
import { Pressable, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { Glyph } from '../icon/Glyph'
import { HitArea } from '../surface/HitArea'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { type AvatarShape, type AvatarSize, boxSize } from './boxes'
import { createAvatarParts } from './createAvatarParts'

export interface AvatarProps extends Omit<ViewProps, 'style' | 'children'> {
  size?: AvatarSize
  shape?: AvatarShape
  src?: string
  /** Image shown if `src` fails to load. */
  fallback?: string
  /** Selects a default image for people without a photo. */
  gender?: string
  fallbackIcon?: Glyph
  onClick?: () => void
  shouldShowBadge?: boolean
  disabled?: boolean
  alt?: string
  /** Style of the image or icon, not of the box around it. */
  style?: StyleProp<ViewStyle>
}

const THUMB = 44

const frame = themedStyle(
  ({ color }: Vimble, width: number, height: number, disabled: boolean): ViewStyle => ({
    position: 'relative',
    width,
    height,
    backgroundColor: disabled ? color('fill/inactive/primary') : undefined,
    opacity: disabled ? 0.5 : 1
  })
)

export function createAvatar(foundation: Foundation) {
  const { AvatarImage, AvatarIcon, AvatarBadge } = createAvatarParts(foundation)

  function Avatar({
    size = 'md',
    shape = 'round',
    src,
    fallback,
    gender,
    fallbackIcon = PeopleCircleUserPersonAvatar2Fill,
    onClick,
    shouldShowBadge = false,
    disabled = false,
    alt,
    style,
    ...rest
  }: AvatarProps) {
    const [loadState, setLoadState] = useState({ src, failed: false })
    if (loadState.src !== src) setLoadState({ src, failed: false })
    const picture = loadState.failed ? fallback : src
    const avatarSize = boxSize(size, shape)
    const contentProps = { shape, avatarSize, onClick, style }
    const props = {
      accessible: true,
      accessibilityRole: 'image',
      accessibilityLabel: alt || 'Avatar',
      ...rest,
      style: frame(foundation.useVimble(), avatarSize.width, avatarSize.height, disabled)
    } as const

    const content = (
      <>
        {picture || gender ? (
          <AvatarImage
            {...contentProps}
            src={picture}
            gender={gender}
            alt={alt}
            onError={() => setLoadState({ src, failed: true })}
          />
        ) : (
          <AvatarIcon {...contentProps} size={size} fallbackIcon={fallbackIcon} />
        )}
        <AvatarBadge {...{ size, shape, avatarSize, shouldShowBadge, disabled }} />
      </>
    )
    // Without a handler, use a plain view, because a `Pressable` would count as a disabled button.
    if (!onClick) return <View {...props}>{content}</View>
    const hitSlop = Math.max(0, (THUMB - avatarSize.height) / 2)
    return (
      <Pressable hitSlop={hitSlop} {...props} onPress={onClick}>
        {content}
        <HitArea slop={hitSlop} />
      </Pressable>
    )
  }
  Avatar.displayName = 'Avatar'

  return { Avatar, AvatarImage, AvatarIcon, AvatarBadge }
}
