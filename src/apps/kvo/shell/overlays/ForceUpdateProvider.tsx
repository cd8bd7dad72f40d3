import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { type ReactNode, useState } from 'react'
import { type ForceUpdateScreen as Controller, forceUpdateContext } from '../../base/contexts/useForceUpdateScreen'

const ForceUpdateScreen = lazyComponent(async () => (await import('./ForceUpdateScreen')).ForceUpdateScreen)

/** Blocks versions of the app that the services no longer support. */
export function ForceUpdateProvider({ children }: { children?: ReactNode }) {
  const [isTooOld, setTooOld] = useState(false)
  const [controller] = useState<Controller>({ show: () => setTooOld(true) })
  return (
    <forceUpdateContext.Provider value={controller}>
      {children}
      {isTooOld && <ForceUpdateScreen />}
    </forceUpdateContext.Provider>
  )
}
