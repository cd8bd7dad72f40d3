import type { PropsWithChildren } from 'react'
import { ListingsActionProgressDialog } from './actions/ListingsActionProgressDialog'
import { LCv3Sync } from './LCv3Sync'

/** Reloads the listing screens after edits, and shows the result messages of actions above every screen. */
export const ListingsProvider = ({ children }: PropsWithChildren) => (
  <>
    {children}
    <LCv3Sync />
    <ListingsActionProgressDialog />
  </>
)
