/** Texts shown when the services can't be reached. */
export const netInfo = {
  'netinfo.heading': 'We can’t connect',
  'netinfo.detail': 'It may be your connection, or it may be us. Try again in a moment.',
  'netinfo.btn.try.again': 'Try again'
} as const
