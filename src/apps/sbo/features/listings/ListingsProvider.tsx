import type { PropsWithChildren } from 'react'
import { ListingsActionProgressDialog } from './actions/ListingsActionProgressDialog'
import { LCv3Sync } from './LCv3Sync'

/** Reacts to changes of listings, and shows the results of actions on every screen. */
export const ListingsProvider = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <LCv3Sync />
    <ListingsActionProgressDialog />
  </>
)
