import { measureInApp } from '@vimble/foundation/measureInApp'
import { noFocusRing } from '@vimble/foundation/noFocusRing'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { translate } from '../../base/texts/translate'
import { RedDot } from '../../kit/header/RedDot'
import { Icon } from '../../kit/icons/Icon'
import { IntroTooltipModal } from '../../kit/tooltip/IntroTooltipModal'

interface ListingTabBarIconProps {
  focused: boolean
  color: string
  showRedDot: boolean
  showTooltip: boolean
  onCloseTooltip: () => void
}

const WIDTH = 304
const MARGIN = 30
const HALF_ARROW = 16
/** Distance between the lower edges of the tooltip and the icon. */
const RISE = 65

/** Icon of the listings tab, with the red dot and the tooltip that introduce the listings web page. */
export function ListingTabBarIcon({ focused, color, showRedDot, showTooltip, onCloseTooltip }: ListingTabBarIconProps) {
  const window = useWindowDimensions()
  const box = useRef<View>(null)
  const [place, setPlace] = useState<{ center: number; bottom: number }>()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the icon moves when the window is resized
  useEffect(() => {
    if (!showTooltip) return setPlace(undefined)
    measureInApp(box.current, ({ x, y, width, height }) => setPlace({ center: x + width / 2, bottom: y + height }))
  }, [showTooltip, window.width, window.height])

  const width = Math.min(WIDTH, window.width - 2 * MARGIN)
  const left = place && Math.max(MARGIN, Math.min(place.center - width / 2, window.width - width - MARGIN))
  return (
    <View ref={box} collapsable={false}>
      <Icon iconName={focused ? 'list' : 'list_outline'} style={{ fontSize: 24, color }} />
      {showRedDot && !focused ? (
        <View style={styles.dot}>
          <RedDot />
        </View>
      ) : null}
      {place && left !== undefined ? (
        <ModalWindow
          animationType="none"
          onRequestClose={onCloseTooltip}
          aria-label={translate('listings_v3_onboarding_tooltip_title')}
        >
          <Pressable
            aria-label={translate('close')}
            style={[StyleSheet.absoluteFill, noFocusRing]}
            onPress={onCloseTooltip}
          />
          <IntroTooltipModal
            isVisible
            title={translate('listings_v3_onboarding_tooltip_title')}
            description={translate('listings_v3_onboarding_tooltip_description')}
            arrowPosition={place.center - left - HALF_ARROW}
            containerStyle={{ left, width, bottom: window.height - place.bottom + RISE }}
          />
        </ModalWindow>
      ) : null}
    </View>
  )
}

// Override the dot's default offset, which is meant for larger buttons.
const styles = StyleSheet.create({ dot: { position: 'absolute', top: -14, left: -10 } })
