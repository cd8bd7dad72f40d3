/** Some texts hold both languages, as in "<en>Lake</en><th>ทะเลสาบ</th>". Others come back as they are. */
export function parseMultilanguageString(text: string | null | undefined, locale: string): string {
  const part = /^(?:en|th)$/.test(locale) && text?.match(new RegExp(`<${locale}>([\\s\\S]*?)</${locale}>`))
  return part ? part[1]! : (text ?? '')
}
