import { useStore } from '../../../stores/StoreProvider'
import type { AiSummaryRequestType } from './vocabulary'

/** Returns functions that check which summaries are enabled for the agent. */
export function useAiSummaryFeatureFlags() {
  const { data } = useStore().features
  const isEnabled = (type: AiSummaryRequestType) => Boolean((data as Record<string, unknown> | undefined)?.[type])
  return { isEnabled, getEnabledTypes: (types: readonly AiSummaryRequestType[]) => types.filter(isEnabled) }
}
