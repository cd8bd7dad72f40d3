export const texts = { dashboard: 'Dashboard' }
