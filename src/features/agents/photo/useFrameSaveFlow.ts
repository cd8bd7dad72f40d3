import { useAtomValue } from 'jotai'
import { useState } from 'react'
import { agentFrameTypeAtom } from '../person/profileDetailsAtom'
import { useSavePhoto } from './useSavePhoto'

/** Returns the selected frame, which is initially the photo's current one, and the function that saves it. */
export function useFrameSaveFlow({ imageUri, onComplete }: { imageUri: string; onComplete: () => void }) {
  const [frameType, setFrameType] = useState(useAtomValue(agentFrameTypeAtom))
  const handleApply = useSavePhoto({ imageUri, frameType, onSaved: onComplete })
  return { frameType, setFrameType, handleApply }
}
