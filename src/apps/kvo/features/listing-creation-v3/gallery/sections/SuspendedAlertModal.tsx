interface SuspendedAlertModalProps {
  isVisible: boolean
  photos: number
  onClose: () => void
}

/** Leads from the preview back to the suspended photos. */
export const SuspendedAlertModal = (_: SuspendedAlertModalProps) => null
