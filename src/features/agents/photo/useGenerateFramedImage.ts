import { useVimble } from '@vimble/packages/agent-profile'
import type { FrameType } from '../person/FrameType'
import { generateFramedImageFile } from './generateFramedImageFile'

export function useGenerateFramedImage(imageUri: string, frameType: FrameType) {
  const ringColour = useVimble().color('border/brand/teal')
  return { generate: () => generateFramedImageFile(imageUri, frameType, ringColour) }
}
