import en from './en'
import th from './th'

const placeholders = (text: string) => (text.match(/\{\w+\}/g) ?? []).sort()

test('every text exists in both languages, with the same placeholders', () => {
  expect(Object.keys(th).sort()).toEqual(Object.keys(en).sort())
  const translations: Record<string, string> = th
  const differing = Object.entries(en).filter(
    ([key, text]) => `${placeholders(text)}` !== `${placeholders(translations[key] ?? '')}`
  )
  expect(differing).toEqual([])
})
