const website = /^(?:https?:\/\/)?[^\s:/?#@]+\.[^\s:/?#@]+(?::\d+)?(?:[/?#]|$)/i

/** Returns whether an address is empty or a web page. Many agents omit "https://". Other schemes could do harm. */
export const isWebsite = (address: string): boolean => address.trim() === '' || website.test(address.trim())
