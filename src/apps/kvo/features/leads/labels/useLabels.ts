import { useEffect } from 'react'
import { useStore } from '../../../stores/StoreProvider'

/** Returns the agent's labels, and reloads them whenever a screen that shows them opens. */
export function useLabels() {
  const { leadLabels } = useStore()
  useEffect(() => void leadLabels.fetchLabels(), [leadLabels])
  return leadLabels
}
