/** Stands in the place of the preview of a suspended listing. */
export const SuspendedInfo = () => null
