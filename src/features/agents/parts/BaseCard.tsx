import type { Glyph } from '@vimble/icon/Glyph'
import { VimbleImage } from '@vimble/image/VimbleImage'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/agent-profile'
import { Badge } from '@vimble/packages/agent-profile/Badge'
import type { TextProps } from '@vimble/text/createText'
import { withStaticProperties } from '@vimble/tokens/withStaticProperties'
import type { ComponentType, ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { Skeleton } from './Skeleton'

export interface BaseCardProps {
  /** URL of the image at the top. */
  image?: string
  imageAlt?: string
  /** Shown if there is no image. */
  FallbackImage?: ComponentType<{ style?: StyleProp<ViewStyle> }>
  onPress?: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const width = 240
const pictureHeight = 135
const frame = {
  backgroundColor: 'fill/neutral/secondary',
  borderColor: 'border/active/secondary',
  borderWidth: 1,
  borderRadius: 'medium'
} as const

/** Card in a row of cards, with an image at the top. */
function Root({ image, imageAlt, FallbackImage, onPress, testID, style, children }: BaseCardProps) {
  const content = (
    <>
      {image ? (
        <VimbleImage
          src={image}
          recyclingKey={image}
          alt={imageAlt}
          aspectRatio="unset"
          objectFit="cover"
          style={styles.picture}
        />
      ) : (
        <Surface backgroundColor="fill/inactive/primary" style={styles.picture}>
          {FallbackImage && <FallbackImage style={StyleSheet.absoluteFill} />}
        </Surface>
      )}
      {children}
    </>
  )
  const surfaceProps = { testID, style: [styles.card, style], ...frame }
  if (!onPress) return <Surface {...surfaceProps}>{content}</Surface>
  return (
    <Surface.Pressable role="button" {...surfaceProps} onPress={onPress}>
      {content}
    </Surface.Pressable>
  )
}

const Body = ({ style, ...rest }: ViewProps) => {
  const { spacing } = useVimble()
  return <View {...rest} style={[styles.body, { padding: spacing('x3'), gap: spacing('x1') }, style]} />
}

interface CardTextProps extends TextProps {
  isLoading?: boolean
}

const Title = ({ isLoading, style, ...rest }: CardTextProps) =>
  isLoading ? (
    <Skeleton width={180} height={20} style={style as StyleProp<ViewStyle>} />
  ) : (
    <Text typography="label/s" numberOfLines={1} {...rest} style={style} />
  )

const Description = ({ isLoading, style, ...rest }: CardTextProps) =>
  isLoading ? (
    <Skeleton width={140} height={16} style={style as StyleProp<ViewStyle>} />
  ) : (
    <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1} {...rest} style={style} />
  )

interface CardBadgeProps {
  type?: 'primary' | 'secondary'
  color?: string
  testID?: string
  style?: StyleProp<ViewStyle>
  children: string
}

const CardBadge = ({ children, style, ...rest }: CardBadgeProps) => (
  <Badge {...rest} style={[styles.start, style]}>
    <Badge.Text>{children}</Badge.Text>
  </Badge>
)

interface CardIconWithTextProps {
  icon: Glyph
  text: string
  /** Replaces the icon and the text for screen readers. */
  label?: string
  numberOfLines?: number
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** An icon with a text. Renders nothing if the text is empty, because studios have no number of bedrooms to show. */
const CardIconWithText = ({ icon, text, label, numberOfLines = 1, testID, style }: CardIconWithTextProps) =>
  text ? (
    <View
      {...(label && { accessible: true, role: 'img', 'aria-label': label })}
      testID={testID}
      style={[styles.row, style]}
    >
      <Icon icon={icon} width={16} height={16} />
      <Text typography="caption/xs" numberOfLines={numberOfLines} style={styles.texts}>
        {text}
      </Text>
    </View>
  ) : null

export const BaseCard = withStaticProperties(Root, {
  Body,
  Title,
  Description,
  Badge: CardBadge,
  IconWithText: CardIconWithText,
  displayName: 'BaseCard'
})

const styles = StyleSheet.create({
  card: { width },
  picture: { width: '100%', height: pictureHeight },
  body: { flexGrow: 1 },
  start: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  texts: { flexShrink: 1 }
})
