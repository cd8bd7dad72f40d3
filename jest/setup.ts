import 'reflect-metadata'
// Long lists measure themselves, and nothing has a size here.
import '@shopify/flash-list/jestSetup'
// From its own file, since most tests draw nothing.
import { configure } from '@testing-library/react-native/build/config'
import { checkComplaints } from '../sandbox/testing/complaints'

// For busy machines: what never comes is only told later.
configure({ asyncUtilTimeout: 20_000 })

// Tests wait for answers, and what comes meanwhile is drawn when it comes, as in the app.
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
// Tests have no files: in their place, forms carry the addresses.
jest.mock('@platform/filePart', () => ({
  filePart: async ({ uri, name, type }: { uri: string; name: string; type: string }) => new File([uri], name, { type })
}))
jest.mock('expo-network', () => ({
  getNetworkStateAsync: jest.fn(async () => ({ isConnected: true, isInternetReachable: true })),
  addNetworkStateListener: jest.fn(() => ({ remove() {} }))
}))
jest.mock('@preeternal/react-native-cookie-manager', () => ({ clearAllStores: async () => true }))
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
// What phones draw by themselves.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('expo-video', () => require('./video'))
jest.mock('@platform/haptics', () => ({ knock() {} }))
jest.mock('react-native-share', () => ({ __esModule: true, default: { open: jest.fn(async () => ({})) } }))
