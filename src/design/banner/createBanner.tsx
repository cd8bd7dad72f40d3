import type { ComponentType, ReactElement } from 'react'
import { type GestureResponderEvent, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { type BannerBase, createBannerBase } from './createBannerBase'
import { createBannerButton } from './createBannerButton'
import { createBannerParts } from './createBannerParts'
import { type BannerVariant, backgroundColor } from './rules'

export interface BannerAction {
  label?: string
  onPress?: (event: GestureResponderEvent) => void
  testID?: string
}

export interface BannerProps extends ViewProps {
  /** The kind of message; "informational" when not given. */
  variant?: BannerVariant
  title?: string
  /** What is no text has a look of its own: phones squeeze it into one line of a text that holds it. */
  body?: string | ReactElement
  primaryAction?: BannerAction
  secondaryAction?: BannerAction
}

interface Differences {
  /** Draws the actions as buttons of the design system, in place of links. */
  createButton?: (base: BannerBase) => ComponentType<BannerAction & { label: string }>
  /** The title's line exists without a title, too. */
  alwaysTitled?: boolean
  /** The row in the box carries no test identifier. */
  namelessRow?: boolean
}

const box = themedStyle(
  ({ spacing, color, borderRadius }: Vimble, variant: BannerVariant): ViewStyle => ({
    padding: spacing('x3'),
    backgroundColor: color(backgroundColor(variant)),
    borderRadius: borderRadius('small')
  })
)
const column = themedStyle(({ spacing }: Vimble): ViewStyle => ({ flex: 1, marginLeft: spacing('x2') }))

export function createBanner(
  foundation: Foundation,
  { createButton = createBannerButton, alwaysTitled = false, namelessRow = false }: Differences = {}
) {
  const base = createBannerBase(foundation)
  const { useVimble, BannerProvider } = base
  const { BannerIcon, BannerTitle, BannerMessage, BannerFooter } = createBannerParts(base)
  const BannerButton = createButton(base)

  function Banner({
    variant = 'informational',
    title,
    body,
    primaryAction,
    secondaryAction,
    style,
    ...rest
  }: BannerProps) {
    const vimble = useVimble()
    return (
      <View {...rest} style={[box(vimble, variant), style]}>
        <BannerProvider variant={variant}>
          <View style={styles.row} testID={namelessRow ? undefined : rest.testID || 'vimble-banner'}>
            <BannerIcon />
            <View style={column(vimble)}>
              {title || alwaysTitled ? <BannerTitle>{title}</BannerTitle> : null}
              {typeof body === 'string' && body ? <BannerMessage>{body}</BannerMessage> : null}
              {body && typeof body !== 'string' ? <View testID="banner-message-id">{body}</View> : null}
              {primaryAction || secondaryAction ? (
                <BannerFooter>
                  {primaryAction && <BannerButton {...primaryAction} label={primaryAction.label || 'Primary Action'} />}
                  {secondaryAction && (
                    <BannerButton {...secondaryAction} label={secondaryAction.label || 'Secondary Action'} />
                  )}
                </BannerFooter>
              ) : null}
            </View>
          </View>
        </BannerProvider>
      </View>
    )
  }
  Banner.displayName = 'Banner'
  return Banner
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
