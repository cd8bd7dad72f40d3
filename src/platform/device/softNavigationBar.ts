import { DeviceEventEmitter, NativeModules } from 'react-native'

/** The on-screen navigation bar of some Android phones. Counts as visible if the native module is missing. */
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
