import { DeviceEventEmitter, NativeModules } from 'react-native'

/** The bar of buttons that some Android phones draw at the bottom of the screen. Without its module it counts as shown. */
export default {
  addListeners({ onShown, onHidden }: { onShown?: () => void; onHidden?: () => void }): void {
    const { DetectSoftNav } = NativeModules
    if (!DetectSoftNav) return
    DetectSoftNav.init()
    if (onShown) DeviceEventEmitter.addListener('softNavDidShow', onShown)
    if (onHidden) DeviceEventEmitter.addListener('softNavDidHide', onHidden)
  },

  isVisible: (): Promise<boolean> =>
    new Promise(resolve => {
      const { DetectSoftNav } = NativeModules
      if (DetectSoftNav) DetectSoftNav.isVisible(resolve)
      else resolve(true)
    })
}
