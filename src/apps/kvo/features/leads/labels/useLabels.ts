import { useEffect } from 'react'
import { useStore } from '../../../stores/StoreProvider'

/** The agent's labels, which every screen that shows them reads anew. */
export function useLabels() {
  const { leadLabels } = useStore()
  useEffect(() => void leadLabels.fetchLabels(), [leadLabels])
  return leadLabels
}
