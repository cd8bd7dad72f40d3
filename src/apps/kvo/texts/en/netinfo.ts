export const netinfo = {
  'netinfo.heading': 'We can’t connect',
  'netinfo.detail': 'Check your internet connection, then try again.',
  'netinfo.btn.try.again': 'Try again'
}
