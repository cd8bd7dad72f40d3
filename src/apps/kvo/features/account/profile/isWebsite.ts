const website = /^(?:https?:\/\/)?[^\s:/?#@]+\.[^\s:/?#@]+(?::\d+)?(?:[/?#]|$)/i

/**
 * Returns whether a text is empty or a web address, with or without "https://". Rejects schemes such as "javascript:".
 */
export const isWebsite = (address: string): boolean => address.trim() === '' || website.test(address.trim())
