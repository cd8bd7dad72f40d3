/** Headers that carry a cookie-based sign-in. */
export const cookieHeaders = { sent: 'cookie', received: 'set-cookie' }
