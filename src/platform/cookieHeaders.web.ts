/** Browsers let scripts neither send "cookie" nor read "set-cookie"; the service knows these, too. */
export const cookieHeaders = { sent: 'x-cookie', received: 'x-set-cookie' }
