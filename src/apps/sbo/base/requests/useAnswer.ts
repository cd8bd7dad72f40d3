import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { useNewest } from './newest'

export interface Answer<T> {
  /** It stays while it is read again. */
  data?: T
  error?: unknown
  isLoading: boolean
  reload: () => Promise<void>
}

/**
 * What a screen shows of the service. It is read again whenever the screen comes to the front, and when `load` is
 * another one: it has to be the same function until then.
 */
export function useAnswer<T>(load: () => Promise<T>): Answer<T> {
  const newest = useNewest()
  const [state, setState] = useState<Omit<Answer<T>, 'reload'>>({ isLoading: true })

  const reload = useCallback(async () => {
    setState(({ data }) => ({ data, isLoading: true }))
    try {
      const data = await newest(load())
      setState({ data, isLoading: false })
    } catch (error) {
      setState({ error, isLoading: false })
    }
  }, [load, newest])
  useFocusEffect(useCallback(() => void reload(), [reload]))

  return { ...state, reload }
}
