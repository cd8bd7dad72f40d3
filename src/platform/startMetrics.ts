import { NativeModules } from 'react-native'

/** Hands figures of the start to the phone's own side, where the app has one that collects them. */
export const startMetrics = {
  addMetric: (name: string, value: number): void => NativeModules.AppMetricsModule?.addMetric(name, value)
}
