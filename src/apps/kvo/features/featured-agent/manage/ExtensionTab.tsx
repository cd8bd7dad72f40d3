import { ExtensionAvailable } from './ExtensionAvailable'
import { ExtensionUnavailable } from './ExtensionUnavailable'
import type { ManageTabKey } from './FeaturedAgentBookingManageScreen'
import type { ManagedSlot } from './ManagedSlot'

export interface ExtensionProps extends ManagedSlot {
  jumpTo: (tab: ManageTabKey) => void
}

export const ExtensionTab = (props: ExtensionProps) =>
  props.slotData.isExtensible ? <ExtensionAvailable {...props} /> : <ExtensionUnavailable {...props} />
