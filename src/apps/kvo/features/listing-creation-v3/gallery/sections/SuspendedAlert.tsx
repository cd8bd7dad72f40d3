interface SuspendedAlertProps {
  /** How many photos are suspended. */
  photos: number
}

/** Tells on the preview that photos are suspended. */
export const SuspendedAlert = (_: SuspendedAlertProps) => null
