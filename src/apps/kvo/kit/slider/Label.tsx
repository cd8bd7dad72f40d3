import { injectViewId } from '@platform/react/injectViewId'
import { type StyleProp, type TextStyle, View } from 'react-native'
import { ACoinPrime } from '../icons/ACoinPrime'
import { PCoinPrime } from '../icons/PCoinPrime'
import { Text } from '../text/Text'
import { useTheme } from '../theme'
import { useAdCreditsFlag } from './useAdCreditsFlag'

interface LabelProps {
  id?: string
  title: string
  oneMarkerLeftPosition: number
  sliderWidth: number
  /** Shows the icon of ad credits or prime credits. */
  withIcon?: boolean
  labelStyle?: StyleProp<TextStyle>
}

/** Text above a slider's marker. At the right end of the track, the text moves to the left. */
export function Label({ id, title, oneMarkerLeftPosition: left, sliderWidth, withIcon, labelStyle }: LabelProps) {
  const { discreteSliderLabel: styles } = useTheme()
  const Coin = useAdCreditsFlag() ? ACoinPrime : PCoinPrime
  const width = withIcon ? 40 + 20 * Math.floor(title.length / 5) : 80
  const divisor = Math.round(left) === Math.round(sliderWidth) ? 1.2 : 2
  return (
    <View {...injectViewId('discrete-slider-label-container')} style={styles.container}>
      <View style={[styles.triangle, { left }]} />
      <View
        {...injectViewId('discrete-slider-label-view')}
        style={[styles.labelContainer, { minWidth: width, left: left > 0 ? left - width / divisor : left - 15 }]}
      >
        {withIcon ? (
          <View style={styles.icon}>
            <Coin />
          </View>
        ) : null}
        {title ? (
          <Text
            id={id && `${id}-${title.toLowerCase().replace(' ', '-')}`}
            type={Text.types.CaptionSmall}
            numberOfLines={1}
            style={[styles.labelText, labelStyle]}
          >
            {title}
          </Text>
        ) : null}
      </View>
    </View>
  )
}
