import { CrownVipFill } from '@vimble/icons/CrownVipFill'
import { PeopleCircleUserPersonAvatar2Fill } from '@vimble/icons/PeopleCircleUserPersonAvatar2Fill'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { Glyph } from '../icon/Glyph'
import { Image } from '../image/Image'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { type AvatarShape, type AvatarSize, type BoxSize, badgeSize, iconSize } from './boxes'
import { defaultPicture } from './defaultPictures'

interface ContentProps {
  shape?: AvatarShape
  avatarSize: BoxSize
  /** Only changes the mouse cursor. The avatar itself handles the press. */
  onClick?: () => void
  style?: StyleProp<ViewStyle>
}

export interface AvatarImageProps extends ContentProps {
  src?: string
  /** Takes precedence over `src`. */
  imgSrc?: string
  gender?: string
  alt?: string
  onError?: () => void
}

export interface AvatarIconProps extends ContentProps {
  size?: AvatarSize
  fallbackIcon?: Glyph
}

export interface AvatarBadgeProps {
  size?: AvatarSize
  shape?: AvatarShape
  avatarSize: BoxSize
  shouldShowBadge?: boolean
  disabled?: boolean
}

const avatarStyle = themedStyle(({ color, borderRadius }: Vimble, shape: AvatarShape): ViewStyle & ImageStyle => ({
  borderRadius: borderRadius(shape === 'round' ? 'full' : 'small'),
  backgroundColor: color('fill/inactive/primary'),
  borderColor: color('border/active/secondary'),
  borderWidth: 1
}))

const badge = themedStyle(
  ({ color, borderRadius }: Vimble, side: number, right: number, up: number, disabled: boolean): ViewStyle => ({
    width: side,
    height: side,
    borderRadius: borderRadius('full'),
    backgroundColor: color(disabled ? 'fill/inactive/tertiary' : 'fill/active/primary'),
    transform: [{ translateX: right }, { translateY: -up }]
  })
)

export function createAvatarParts({ useVimble, Icon }: Foundation) {
  function AvatarImage({
    src,
    imgSrc,
    gender,
    alt,
    avatarSize,
    shape = 'round',
    onClick,
    onError,
    style
  }: AvatarImageProps) {
    const frameStyle = avatarStyle(useVimble(), shape)
    const picture = imgSrc || src
    const displayedPicture = !src && gender ? defaultPicture(gender) : picture
    if (!displayedPicture) return null
    return (
      <View style={[styles.box, avatarSize, frameStyle, styles.raised, onClick && styles.pressable, style]}>
        <Image src={displayedPicture} alt={alt || 'Image'} objectFit="cover" style={frameStyle} onError={onError} />
      </View>
    )
  }
  AvatarImage.displayName = 'AvatarImage'

  function AvatarIcon({
    size = 'md',
    shape = 'round',
    avatarSize,
    fallbackIcon = PeopleCircleUserPersonAvatar2Fill,
    onClick,
    style
  }: AvatarIconProps) {
    const side = iconSize(size)
    return (
      <View style={[styles.box, avatarSize, avatarStyle(useVimble(), shape), onClick && styles.pressable, style]}>
        <Icon icon={fallbackIcon} width={side} height={side} color="icon/active/secondary" />
      </View>
    )
  }
  AvatarIcon.displayName = 'AvatarIcon'

  function AvatarBadge({
    size = 'md',
    shape = 'round',
    avatarSize,
    shouldShowBadge,
    disabled = false
  }: AvatarBadgeProps) {
    const vimble = useVimble()
    const side = badgeSize(size)
    if (!shouldShowBadge || !side) return null
    const outwards = shape === 'round' ? 0 : 0.1
    const badgeStyle = badge(vimble, side, avatarSize.width * outwards, avatarSize.height * outwards, disabled)
    return (
      <View accessible accessibilityRole="image" aria-label="Avatar with badge" style={[styles.badge, badgeStyle]}>
        <Icon icon={CrownVipFill} width={side * 0.6} height={side * 0.6} color="icon/active/tertiary" />
      </View>
    )
  }
  AvatarBadge.displayName = 'AvatarBadge'

  return { AvatarImage, AvatarIcon, AvatarBadge }
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  raised: { boxShadow: '0 1px 2px rgba(0, 0, 0, 0.08)' },
  pressable: { cursor: 'pointer' },
  badge: { position: 'absolute', top: 0, right: 0, alignItems: 'center', justifyContent: 'center' }
})
