import { useIsFocused } from '@react-navigation/native'
import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useState } from 'react'
import { deriveModerationStatus } from '../../posts/form/moderationAtoms'
import { isModerationEnabled } from '../media/bgMediaConfig'
import { moderateImageAtoms } from '../saving/coverAtoms'
import { toImageToModerate } from './toImageToModerate'

const [moderateImageRequestAction, moderateImageResultAtom, resetAtom] = moderateImageAtoms

/** Returns whether buyers may see a local photo. `isFirstStored` skips the first one, which has passed already. */
export function useImageModeration(address: string | undefined, isFirstStored = false) {
  const [stored] = useState(isFirstStored ? address : undefined)
  const check = useSetAtom(moderateImageRequestAction)
  const forget = useSetAtom(resetAtom)
  const result = useAtomValue(moderateImageResultAtom)
  // Another preview may be open on top of this one.
  const isFocused = useIsFocused()
  const isChecked = isFocused && isModerationEnabled('photo') && !!address && address !== stored

  useEffect(() => {
    if (!isChecked) return
    check(toImageToModerate(address))
    return () => forget()
  }, [isChecked, address, check, forget])

  const { isLoading, isSuspended } = deriveModerationStatus(result)
  return { isLoading: isChecked && (isLoading || !result), isSuspended: isChecked && isSuspended }
}
