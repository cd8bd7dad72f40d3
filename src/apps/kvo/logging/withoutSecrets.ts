const secretName = /token|password|passwd|secret|authorization|^otp$|client_?id/i

const secretTexts: [RegExp, string][] = [
  [/\bBearer\s+[^\s"',]+/gi, 'Bearer ***'],
  [/\beyJ[\w-]+\.[\w-]+(\.[\w-]*)?/g, '***'],
  // In addresses and forms
  [/([\w-]*(?:token|password|secret|jwt|client_?id)|\botp)=[^&\s"']*/gi, '$1=***']
]

const cleanText = (text: string) => secretTexts.reduce((clean, [pattern, by]) => clean.replace(pattern, by), text)

/** The JSON text of a value, fit for a log: no tokens, passwords, codes or client identification. */
export function withoutSecrets(value: unknown): string {
  return JSON.stringify(value, (name, part) => {
    if (part != null && typeof part !== 'object' && secretName.test(name)) return '***'
    return typeof part === 'string' ? cleanText(part) : part
  })
}

export const textWithoutSecrets = (value: unknown): string => cleanText(String(value))
