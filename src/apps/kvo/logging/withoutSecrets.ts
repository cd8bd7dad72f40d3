const tokens = /\bBearer\s+[^\s"',]+|\beyJ[\w-]+\.[\w-]+(\.[\w-]*)?/gi

/** In JSON as in addresses and forms. */
const namedSecrets =
  /((?:token|password|secret|jwt|otp|client_?id|authorization)\\?["']?\s*[:=]\s*)("(?:[^"\\]|\\.)*"|[^&\s,}]+)/gi

/** A text fit for a log: without tokens, passwords, codes and client identification. */
export const withoutSecrets = (text: string): string =>
  text
    .replace(tokens, '***')
    .replace(namedSecrets, (_, name: string, value: string) => name + (value.startsWith('"') ? '"***"' : '***'))
