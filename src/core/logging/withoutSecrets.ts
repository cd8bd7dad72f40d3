const tokens = /\bBearer\s+[^\s"',]+|\beyJ[\w-]+\.[\w-]+(\.[\w-]*)?/gi

/** Matches secrets in URLs, forms and JSON. In nested JSON, the quotes are escaped. */
const namedSecrets =
  /((?:token|password|secret|jwt|otp|client_?id|authorization)\\*["']?\s*[:=]\s*)(?:(\\*")(?:(?!(?<!\\)\2).)*(?:\2|$)|[^&\s,}]+)/gis

/** Masks tokens, passwords, codes and client credentials, so that a text can be logged. */
export const withoutSecrets = (text: string): string =>
  text.replace(tokens, '***').replace(namedSecrets, (_, name: string, quote = '') => `${name}${quote}***${quote}`)
