import { TopLayer } from '@platform/TopLayer'
import { useSyncExternalStore } from 'react'
import { closing } from './closing'
import { TouchCover } from './TouchCover'

/** Takes all touches while something closes. Drawn once, above the app. */
export const ClosingCover = () =>
  useSyncExternalStore(closing.subscribe, closing.isUnderWay) && (
    <TopLayer>
      <TouchCover />
    </TopLayer>
  )
