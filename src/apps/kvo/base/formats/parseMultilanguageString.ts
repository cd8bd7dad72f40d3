/** Returns one language of a text such as "<en>Lake</en><th>ทะเลสาบ</th>". Other texts stay as they are. */
export function parseMultilanguageString(text: string | null | undefined, locale: string): string {
  const part = /^(?:en|th)$/.test(locale) && text?.match(new RegExp(`<${locale}>([\\s\\S]*?)</${locale}>`))
  return part ? part[1]! : (text ?? '')
}
