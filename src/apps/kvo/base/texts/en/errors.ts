export const errors = {
  'generic.server.error.title': 'Something went wrong'
} as const
