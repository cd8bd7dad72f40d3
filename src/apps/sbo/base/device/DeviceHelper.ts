import { Dimensions } from 'react-native'
import { Application } from '../services/Application'

// Read the screen size only once, at startup, so that rotating the phone has no effect.
const screen = Dimensions.get('screen')
const window = Dimensions.get('window')

const SOFT_NAVIGATION = 24

/** Screen measurements for layouts. */
export const DeviceHelper = {
  statusBarHeight: (): number => Application.insets.topInset,
  navigationHeaderHeight: (): number => 56,
  isLowResolutionPhone: (): boolean => window.width <= 360,
  eligibleToChangeStatusBarTintColor: Application.sdk >= 23,
  softNavCount: (): number => (screen.height - window.height <= SOFT_NAVIGATION ? SOFT_NAVIGATION : 0),
  is6InchDevices: screen.height >= 850
}
