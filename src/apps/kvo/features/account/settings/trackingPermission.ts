// The app follows nobody across the apps and sites of other companies, so there is nothing to ask for.
const unavailable = async () => 'unavailable'

export const getTrackingStatus: () => Promise<string> = unavailable
export const requestTrackingPermission: () => Promise<string> = unavailable
