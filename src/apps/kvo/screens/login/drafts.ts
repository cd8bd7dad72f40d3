import { useFocusEffect } from '@react-navigation/native'
import { createContext, useCallback, useContext, useState } from 'react'

/** What has been typed on the screens before the sign-in; passwords and codes are not kept here. */
export const draftsContext = createContext(new Map<string, string>())

/** The newest text of a field, whichever screen it was typed on. It begins as that of the `other` one. */
export function useDraft(field: string, other = field): [string, (text: string) => void] {
  const drafts = useContext(draftsContext)
  const newest = useCallback(() => drafts.get(field) ?? drafts.get(other) ?? '', [drafts, field, other])
  const [text, setText] = useState(newest)
  useFocusEffect(useCallback(() => setText(newest()), [newest]))
  const change = (typed: string) => {
    drafts.set(field, typed)
    setText(typed)
  }
  return [text, change]
}
