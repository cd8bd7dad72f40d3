const website = /^(?:https?:\/\/)?[^\s:/?#@]+\.[^\s:/?#@]+(?::\d+)?(?:[/?#]|$)/i

/** Whether buyers can open it as a page. Many agents leave out "https://"; any other scheme may do something else. */
export const isWebsite = (address: string): boolean => address.trim() === '' || website.test(address.trim())
