import 'reflect-metadata'
// Long lists measure themselves, but nothing has a size in Jest.
import '@shopify/flash-list/jestSetup'
import { checkComplaints } from '@sandbox/testing/complaints'
// Imported from its own file, because most tests don't render anything.
import { configure } from '@testing-library/react-native/build/config'

// Leaves time for busy machines. Only tests that fail wait this long.
configure({ asyncUtilTimeout: 20_000 })

// Render updates as they arrive, like the app does, instead of waiting for `act`.
beforeEach(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))
afterEach(checkComplaints)
afterAll(checkComplaints)

jest.mock('react-native-mmkv', () => require('./mmkv'))
jest.mock('expo-sqlite', () => require('./sqlite'))
jest.mock('expo-crypto', () => ({ getRandomValues: require('node:crypto').getRandomValues }))
jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>()
  return {
    getItemAsync: async (key: string) => values.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void values.set(key, value)
  }
})
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock')
)
// Tests have no files, so forms contain their addresses instead.
jest.mock('@platform/files/filePart', () => ({
  filePart: async ({ uri, name, type }: { uri: string; name: string; type: string }) => new File([uri], name, { type })
}))
jest.mock('expo-network', () => ({
  getNetworkStateAsync: jest.fn(async () => ({ isConnected: true, isInternetReachable: true })),
  addNetworkStateListener: jest.fn(() => ({ remove() {} }))
}))
jest.mock('expo-notifications', () => require('./notifications'))
jest.mock('@preeternal/react-native-cookie-manager', () => ({ clearAllStores: async () => true }))
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
// Native components and functions that Jest can't run.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('expo-video', () => require('./video'))
jest.mock('@platform/device/haptics', () => ({ vibrate() {} }))
jest.mock('react-native-share', () => ({ __esModule: true, default: { open: jest.fn(async () => ({})) } }))
