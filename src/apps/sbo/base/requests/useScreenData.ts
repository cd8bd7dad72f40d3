import { useReturnToApp } from '@platform/app/useReturnToApp'
import { useWhenOnline } from '@platform/network/useWhenOnline'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { VerifyAccountExpired } from '../errors/VerifyAccountExpired'
import { useLatestRequest } from './latestRequest'

export interface ScreenData<T> {
  /** The last loaded data. Stays available while new data is loading. */
  data?: T
  error?: unknown
  isLoading: boolean
  reload: () => Promise<void>
}

/**
 * Loads the data of a screen, and reloads it whenever the screen or the app comes to the front. Also reloads when
 * `load` changes, so pass a memoized function.
 */
export function useScreenData<T>(load: () => Promise<T>): ScreenData<T> {
  const navigation = useNavigation()
  const ifLatest = useLatestRequest()
  const [state, setState] = useState<Omit<ScreenData<T>, 'reload'>>({ isLoading: true })
  /** The `load` function that returned the current data. If a reload fails, data from another `load` isn't kept. */
  const source = useRef(load)

  const loadData = useCallback(
    async (isAutomatic: boolean) => {
      setState(({ data }) => ({ data, isLoading: true }))
      try {
        const data = await ifLatest(load())
        source.current = load
        setState({ data, isLoading: false })
      } catch (error) {
        const keepsData = isAutomatic && source.current === load && !VerifyAccountExpired(error)
        setState(({ data }) => ({ data: keepsData ? data : undefined, error, isLoading: false }))
      }
    },
    [load, ifLatest]
  )
  const reload = useCallback(() => loadData(false), [loadData])
  useFocusEffect(useCallback(() => void loadData(true), [loadData]))
  const handleReturn = useEffectEvent(() => {
    if (navigation.isFocused()) void loadData(true)
  })
  useReturnToApp(handleReturn)
  // Reload after an error as soon as the phone is online. Otherwise, the screen could keep outdated data.
  const recover = useEffectEvent(() => {
    if (state.error && !state.isLoading && navigation.isFocused()) void loadData(true)
  })
  useWhenOnline(recover)

  return { ...state, reload }
}
