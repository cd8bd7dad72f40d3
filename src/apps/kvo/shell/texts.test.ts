import { en } from '../base/texts/en'
import { en as signedInEnglish } from '../base/texts/signedIn/en'
import { th as signedInThai } from '../base/texts/signedIn/th'
import { th } from '../base/texts/th'
import { en as loginEnglish } from '../features/login/texts/en'
import { th as loginThai } from '../features/login/texts/th'
import { features } from './features'

const tables: [object, object | undefined][] = [
  [en, th],
  [signedInEnglish, signedInThai],
  [loginEnglish, loginThai],
  ...features.flatMap(({ texts }): [object, object | undefined][] => (texts ? [[texts.en, texts.th]] : []))
]
const placeholders = (text: string) => (text.match(/\{\w+\}/g) ?? []).sort()

test.each(tables)('every text exists in both languages, with the same placeholders', (english, thai) => {
  expect(Object.keys(thai ?? {}).sort()).toEqual(Object.keys(english).sort())
  const translations = thai as Record<string, string>
  const differing = Object.entries(english).filter(
    ([key, text]) => `${placeholders(text)}` !== `${placeholders(translations[key] ?? '')}`
  )
  expect(differing).toEqual([])
})

test('no two tables have a text of the same id', () => {
  const ids = tables.flatMap(([english]) => Object.keys(english))
  expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([])
})
