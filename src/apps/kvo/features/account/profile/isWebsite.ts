/** Whether buyers can open it as a page. Many agents leave out "https://"; any other scheme may do something else. */
export const isWebsite = (address: string): boolean =>
  /^https?:/i.test(address.trim()) || !/^[a-z][a-z0-9+.-]*:(?!\d)/i.test(address.trim())
