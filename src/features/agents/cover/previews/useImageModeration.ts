import { useIsFocused } from '@react-navigation/native'
import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useState } from 'react'
import { deriveModerationStatus } from '../../posts/form/moderationAtoms'
import { isModerationEnabled } from '../media/bgMediaConfig'
import { moderateImageAtoms } from '../saving/coverAtoms'
import { toImageToModerate } from './toImageToModerate'

const [moderateImageRequestAction, moderateImageResultAtom, resetAtom] = moderateImageAtoms

/**
 * Moderates a local photo, and returns the result. With `isFirstStored`, skips the initial photo, because it is already
 * stored and has passed moderation.
 */
export function useImageModeration(uri: string | undefined, isFirstStored = false) {
  const [initialUri] = useState(isFirstStored ? uri : undefined)
  const check = useSetAtom(moderateImageRequestAction)
  const reset = useSetAtom(resetAtom)
  const result = useAtomValue(moderateImageResultAtom)
  // Moderate only on the focused screen, because another preview may be open above this one.
  const isFocused = useIsFocused()
  const isChecked = isFocused && isModerationEnabled('photo') && !!uri && uri !== initialUri

  useEffect(() => {
    if (!isChecked) return
    check(toImageToModerate(uri))
    return () => reset()
  }, [isChecked, uri, check, reset])

  const { isLoading, isSuspended } = deriveModerationStatus(result)
  return { isLoading: isChecked && (isLoading || !result), isSuspended: isChecked && isSuspended }
}
