export const isRemoteUrl = (url: string): boolean => /^https?:\/\//.test(url)
