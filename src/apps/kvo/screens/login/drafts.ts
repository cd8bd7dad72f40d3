import { useFocusEffect } from '@react-navigation/native'
import { createContext, useCallback, useContext, useState } from 'react'

/** What has been typed on the screens before the sign-in; passwords and codes are not kept here. */
export const draftsContext = createContext(new Map<string, string>())

/** The text of a field, which is there again when its screen is opened anew. */
export function useDraft(field: string): [string, (text: string) => void] {
  const drafts = useContext(draftsContext)
  const [text, setText] = useState(drafts.get(field) ?? '')
  // Whoever left it empty may have filled it in on a later screen.
  useFocusEffect(useCallback(() => setText(own => own || (drafts.get(field) ?? '')), [drafts, field]))
  const change = (typed: string) => {
    drafts.set(field, typed)
    setText(typed)
  }
  return [text, change]
}
