import { injectViewId } from '@platform/react/injectViewId'
import { Video as Player, type VideoProps as PlayerProps } from '@vimble/video/Video'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { useStore } from '../../stores/StoreProvider'

interface VideoProps extends Omit<PlayerProps, 'controls' | 'testID'> {
  id?: string
}

/** Plays a video file with simple controls. Requests the file with the app's user agent. */
export const Video = observer(({ id, source, ...rest }: VideoProps) => {
  const { userAgent } = useStore().appState
  const signed = useMemo(
    () =>
      typeof source === 'object' ? { ...source, headers: { ...source.headers, 'User-Agent': userAgent } } : source,
    [source, userAgent]
  )
  return <Player {...rest} {...injectViewId(id)} source={signed} controls="simple" />
})
