import { useEffectEvent } from '@platform/useEffectEvent'
import { useReturnToApp } from '@platform/useReturnToApp'
import { useWhenOnline } from '@platform/useWhenOnline'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { VerifyAccountExpired } from '../errors/VerifyAccountExpired'
import { useNewest } from './newest'

export interface Answer<T> {
  /** It stays while it is read again. */
  data?: T
  error?: unknown
  isLoading: boolean
  reload: () => Promise<void>
}

/**
 * What a screen shows of the service. It is read again whenever the screen comes to the front, also with the whole app,
 * and when `load` is another one: it has to be the same function until then.
 */
export function useAnswer<T>(load: () => Promise<T>): Answer<T> {
  const navigation = useNavigation()
  const newest = useNewest()
  const [state, setState] = useState<Omit<Answer<T>, 'reload'>>({ isLoading: true })
  /** What has read the data. */
  const source = useRef(load)

  const read = useCallback(
    async (isUnasked: boolean) => {
      setState(({ data }) => ({ data, isLoading: true }))
      try {
        const data = await newest(load())
        source.current = load
        setState({ data, isLoading: false })
      } catch (error) {
        const keeps = isUnasked && source.current === load && !VerifyAccountExpired(error)
        setState(({ data }) => ({ data: keeps ? data : undefined, error, isLoading: false }))
      }
    },
    [load, newest]
  )
  const reload = useCallback(() => read(false), [read])
  useFocusEffect(useCallback(() => void read(true), [read]))
  const comeBack = useEffectEvent(() => {
    if (navigation.isFocused()) void read(true)
  })
  useReturnToApp(comeBack)
  // What is shown may be older than the agent can tell.
  const recover = useEffectEvent(() => {
    if (state.error && !state.isLoading && navigation.isFocused()) void read(true)
  })
  useWhenOnline(recover)

  return { ...state, reload }
}
