import { useAtomValue } from 'jotai'
import { useState } from 'react'
import { agentFrameTypeAtom } from '../person/profileDetailsAtom'
import { useSavePhoto } from './useSavePhoto'

/** Starts with the photo's current frame. */
export function useFrameSaveFlow({ imageUri, onComplete }: { imageUri: string; onComplete: () => void }) {
  const [frameType, setFrameType] = useState(useAtomValue(agentFrameTypeAtom))
  const handleApply = useSavePhoto({ imageUri, frameType, onSaved: onComplete })
  return { frameType, setFrameType, handleApply }
}
