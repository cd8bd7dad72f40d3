import { NativeModules } from 'react-native'

/** Passes start-up times to the native module that collects them, if the build has one. */
export const startMetrics = {
  addMetric: (name: string, value: number): void => NativeModules.AppMetricsModule?.addMetric(name, value)
}
