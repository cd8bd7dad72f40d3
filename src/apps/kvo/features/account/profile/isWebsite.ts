const website = /^(?:https?:\/\/)?[^\s:/?#@]+\.[^\s:/?#@]+(?::\d+)?(?:[/?#]|$)/i

/** Returns whether a text is empty or a web address. Many agents omit "https://". Other schemes could do harm. */
export const isWebsite = (address: string): boolean => address.trim() === '' || website.test(address.trim())
