import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { useLastShown } from '@vimble/foundation/useLastShown'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'
import { ContactInfo } from './ContactInfo'

interface QuickContactProps {
  /** Lead whose enquirer the agent wants to contact. Undefined closes the bottom sheet. */
  lead?: LeadRecord
  source?: string
  onClose: () => void
}

/** Bottom sheet for contacting an enquirer without opening the lead. */
export function QuickContact({ lead, source, onClose }: QuickContactProps) {
  const { formatMessage } = useLocalize()
  const shown = useLastShown(lead)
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
