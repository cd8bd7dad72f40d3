const tokens = /\bBearer\s+[^\s"',]+|\beyJ[\w-]+\.[\w-]+(\.[\w-]*)?/gi

/** In addresses and forms, and in JSON, whose quotes are escaped where one text lies within another. */
const namedSecrets =
  /((?:token|password|secret|jwt|otp|client_?id|authorization)\\*["']?\s*[:=]\s*)(?:(\\*")(?:(?!(?<!\\)\2).)*(?:\2|$)|[^&\s,}]+)/gis

/** A text fit for a log: without tokens, passwords, codes and client identification. */
export const withoutSecrets = (text: string): string =>
  text.replace(tokens, '***').replace(namedSecrets, (_, name: string, quote = '') => `${name}${quote}***${quote}`)
