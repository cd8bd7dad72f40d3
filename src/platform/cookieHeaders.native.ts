/** The headers in which a sign-in by cookies travels. */
export const cookieHeaders = { sent: 'cookie', received: 'set-cookie' }
