import { Dimensions, Platform as Phone } from 'react-native'
import { capitalize } from '../../base/formats/strings'
import { lightTextStyles } from './textStyles'

const headerHeight = 56
/** Width of the phone that the screens were designed for. */
const designWidth = 375

/** Screen dimensions, and the text styles that all screens share. */
export const Platform = {
  platform: Phone.OS,
  version: Number.parseFloat(String(Phone.Version ?? 0)) || 0,

  get deviceWidth(): number {
    return Dimensions.get('window').width
  },
  get deviceHeight(): number {
    return Dimensions.get('window').height
  },
  get baseScreenHeight(): number {
    return Platform.deviceHeight - headerHeight
  },
  headerHeight,
  litingPerformanceInsightsHeaderHeight: 64,

  /** Scales a length of the design to this screen, by at most 15 percent, even on tablets and in browsers. */
  SizeScale(size: number): number {
    const scale = Math.min(Math.max(Platform.deviceWidth / designWidth, 0.85), 1.15)
    return Math.round(size * scale)
  },

  Capitalize: capitalize,

  ...lightTextStyles
}
