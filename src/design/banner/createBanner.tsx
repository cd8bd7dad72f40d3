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
  /** Defaults to "informational". */
  variant?: BannerVariant
  title?: string
  /** Text or an element. Elements aren't wrapped in a `Text`, because phones would squeeze them into one line. */
  body?: string | ReactElement
  primaryAction?: BannerAction
  secondaryAction?: BannerAction
}

interface Differences {
  /** Creates the action buttons. By default, they look like links. */
  createButton?: (base: BannerBase) => ComponentType<BannerAction & { label: string }>
  /** Renders an empty title element if the banner has no title. */
  alwaysTitled?: boolean
  /** Omits the test ID of the banner's inner row. */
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
