export const tagOf = (tag: string) => tag
