import type { PropsWithChildren } from 'react'
import { ListingsActionProgressDialog } from './actions/ListingsActionProgressDialog'
import { LCv3Sync } from './LCv3Sync'

/** Hears what has become of listings, and says it, wherever the agent is. */
export const ListingsProvider = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <LCv3Sync />
    <ListingsActionProgressDialog />
  </>
)
