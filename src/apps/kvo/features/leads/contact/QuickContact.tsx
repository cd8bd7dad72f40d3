import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { useState } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { ContactInfo } from './ContactInfo'

interface QuickContactProps {
  /** Without one, the sheet is closed. */
  lead?: LeadRecord
  source?: string
  onClose: () => void
}

/** The sheet in which an agent answers a lead without opening it. */
export function QuickContact({ lead, source, onClose }: QuickContactProps) {
  const { formatMessage } = useLocalize()
  // The sheet keeps its content while it goes down.
  const [shown, setShown] = useState(lead)
  if (lead && lead !== shown) setShown(lead)
  return (
    <BottomModalView
      id="quick-contact"
      title={formatMessage({ id: 'leads.quick_contact' })}
      isVisible={!!lead}
      onClosePress={onClose}
      onDismiss={onClose}
    >
      {shown && <ContactInfo {...shown} source={source} closeModal={onClose} />}
    </BottomModalView>
  )
}
