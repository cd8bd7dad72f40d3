// The app doesn't track agents across other companies' apps and sites, so it needs no permission.
const unavailable = async () => 'unavailable'

export const getTrackingStatus: () => Promise<string> = unavailable
export const requestTrackingPermission: () => Promise<string> = unavailable
