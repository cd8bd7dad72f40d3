/** Browsers don't let scripts send `cookie` or read `set-cookie`, so the service also supports these headers. */
export const cookieHeaders = { sent: 'x-cookie', received: 'x-set-cookie' }
