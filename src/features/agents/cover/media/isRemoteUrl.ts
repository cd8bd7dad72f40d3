export const isRemoteUrl = (address: string): boolean => /^https?:\/\//.test(address)
