import { useEffectEvent } from '@platform/useEffectEvent'
import { useReturnToApp } from '@platform/useReturnToApp'
import { useWhenOnline } from '@platform/useWhenOnline'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { VerifyAccountExpired } from '../errors/VerifyAccountExpired'
import { useLatestRequest } from './newest'

export interface Answer<T> {
  /** Stays while it is being loaded again. */
  data?: T
  error?: unknown
  isLoading: boolean
  reload: () => Promise<void>
}

/**
 * Loads the data of a screen. Loads it again whenever the screen or the whole app comes to the front, and when `load`
 * changes, so keep the same function between renders.
 */
export function useScreenData<T>(load: () => Promise<T>): Answer<T> {
  const navigation = useNavigation()
  const newest = useLatestRequest()
  const [state, setState] = useState<Omit<Answer<T>, 'reload'>>({ isLoading: true })
  /** The function that has loaded the current data. */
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
  // Reload after an error once the phone is online: the data may be outdated without the agent knowing it.
  const recover = useEffectEvent(() => {
    if (state.error && !state.isLoading && navigation.isFocused()) void read(true)
  })
  useWhenOnline(recover)

  return { ...state, reload }
}
