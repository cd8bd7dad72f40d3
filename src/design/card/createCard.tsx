import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import type { SurfaceProps } from '../surface/SurfaceProps'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'

export interface CardProps extends SurfaceProps {
  variant?: 'primary' | 'secondary'
  type?: 'flat' | 'elevated'
}

/** Parts take no other props, because the card defines their look. */
type CardPartProps<Style> = PropsWithChildren<{ style?: StyleProp<Style>; testID?: string }>

const panel = themedStyle(({ spacing }: Vimble): ViewStyle => ({ padding: spacing('x4') }))
const header = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ marginBottom: spacing('x2'), alignSelf: 'flex-start' })
)
const footer = themedStyle(({ spacing }: Vimble): ViewStyle => ({ marginTop: spacing('x2'), alignSelf: 'flex-start' }))
const body = themedStyle(({ spacing }: Vimble): ViewStyle => ({ marginVertical: spacing('x2') }))

export function createCard({ useVimble, Surface, Text, defaultTestIDs }: Foundation) {
  function useCardStyle() {
    const vimble = useVimble()
    return {
      cardHeaderStyle: header(vimble),
      cardFooterStyle: footer(vimble),
      cardTitleStyle: styles.title,
      cardBodyStyle: body(vimble)
    }
  }

  function CardRoot({ variant = 'primary', type = 'flat', style, ...rest }: CardProps) {
    const vimble = useVimble()
    return (
      <Surface
        accessible
        accessibilityRole="summary"
        backgroundColor={variant === 'primary' ? 'fill/neutral/secondary' : 'fill/neutral/primary'}
        borderColor="border/active/secondary"
        borderWidth={1}
        borderRadius={vimble.cardBorderRadius()}
        elevation={type === 'elevated' ? 'soft/down/small' : undefined}
        {...rest}
        style={[panel(vimble), style]}
      />
    )
  }

  const CardBody = ({ children, style, testID }: CardPartProps<ViewStyle>) => (
    <View style={[useCardStyle().cardBodyStyle, style]} testID={testID || (defaultTestIDs ? 'vimble-card' : undefined)}>
      {children}
    </View>
  )
  CardBody.displayName = 'CardBody'

  const CardTitle = ({ children, style, testID }: CardPartProps<TextStyle>) => (
    <Text typography="label/l" style={[useCardStyle().cardTitleStyle, style]} testID={testID}>
      {children}
    </Text>
  )
  CardTitle.displayName = 'CardTitle'

  const CardText = ({ children, style, testID }: CardPartProps<TextStyle>) => (
    <Text typography="body/s" style={style} testID={testID}>
      {children}
    </Text>
  )
  CardText.displayName = 'CardText'

  const CardHeader = ({ children, style, testID }: CardPartProps<ViewStyle>) => (
    <View style={[useCardStyle().cardHeaderStyle, style]} testID={testID}>
      {children}
    </View>
  )
  CardHeader.displayName = 'CardHeader'

  const CardFooter = ({ children, style, testID }: CardPartProps<ViewStyle>) => (
    <View style={[useCardStyle().cardFooterStyle, style]} testID={testID}>
      {children}
    </View>
  )
  CardFooter.displayName = 'CardFooter'

  return withStaticProperties(CardRoot, {
    Body: CardBody,
    Title: CardTitle,
    Text: CardText,
    Header: CardHeader,
    Footer: CardFooter
  })
}

const styles = StyleSheet.create({ title: { alignSelf: 'flex-start' } })
