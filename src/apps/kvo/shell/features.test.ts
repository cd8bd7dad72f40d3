/*
 * Checks the texts and names of all features together. Text tables are found by searching the
 * feature folders, so a new feature takes part without being listed here. The tests compare
 * English with Thai, make sure that loading the screens also brings their texts, and look for
 * names that occur twice.
 */
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { textIdOr } from '../base/localization/messages'
import { en } from '../base/texts/en'
import { en as signedInEnglish } from '../base/texts/signedIn/en'
import { th as signedInThai } from '../base/texts/signedIn/th'
import { th } from '../base/texts/th'
import { Lcv3 } from '../features/listing-creation-v3/feature'
import { features } from './features'
import { LoginStack, NetInfoScreen, OnboardingScreen } from './navigation/rootScreens'
import './signedIn'

/** Features without Thai texts, because no Thai build has them. */
const withoutThai = ['lexmire', 'listing-creation-v3', 'scoutvale', 'tools', 'unit-insights']

const folder = join(__dirname, '../features')
/**
 * The search includes subfolders: `leads/detail/texts/en.ts` would give the name `leads/detail`.
 */
const ownTexts = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  .filter(name => /\/texts\/en\.ts$/.test(name))
  .map((name): [string, object] => [name.slice(0, -'/texts/en.ts'.length), require(join(folder, name)).en])
/**
 * A feature is left out by its top folder, which covers its subfolders too. For the others a
 * missing `th.ts` makes `require` throw, before any test runs.
 */
const tables: [string, object, object][] = [
  ['the first screens', en, th],
  ['the signed-in part', signedInEnglish, signedInThai],
  ...ownTexts
    .filter(([name]) => !withoutThai.includes(name.split('/')[0] ?? name))
    .map(([name, english]): [string, object, object] => [name, english, require(join(folder, name, 'texts/th.ts')).th])
]
/**
 * Sorted, because word order differs between languages. Repeats are kept, so a placeholder used
 * twice must occur twice in both.
 */
const placeholders = (text: string) => (text.match(/\{\w+\}/g) ?? []).sort()

test.each(tables)('every text of %s exists in both languages, with the same placeholders', (_, english, thai) => {
  expect(Object.keys(thai).sort()).toEqual(Object.keys(english).sort())
  const translations = thai as Record<string, string>
  // Arrays would be compared by identity, so the lists are turned into strings. A missing
  // translation counts as a text without placeholders.
  const differing = Object.entries(english).filter(
    ([key, text]) => `${placeholders(text)}` !== `${placeholders(translations[key] ?? '')}`
  )
  expect(differing).toEqual([])
})

test('the texts of every feature load along with its screens', async () => {
  await Promise.all([LoginStack, NetInfoScreen, OnboardingScreen, Lcv3].map(({ load }) => load()))
  // An id is missing if `textIdOr` gives back the fallback instead of it.
  const missing = ownTexts.flatMap(([, english]) =>
    Object.keys(english).filter(id => id !== 'common.ok' && textIdOr(id, 'common.ok') !== id)
  )
  expect(missing).toEqual([])
})

test('no name is used twice', () => {
  const screens = features.flatMap(({ mainScreens, modalScreens, rootScreens, tabs }) =>
    Object.keys({ ...mainScreens, ...tabs }).concat(Object.keys({ ...modalScreens }), Object.keys({ ...rootScreens }))
  )
  // The kind is part of the name, so a short link and a page may share one.
  const links = (['short', 'pages', 'screens'] as const).flatMap(kind =>
    features.flatMap(({ links }) => Object.keys(links?.[kind] ?? {}).map(name => `${kind}: ${name}`))
  )
  const names = {
    texts: [en, signedInEnglish, ...ownTexts.map(([, english]) => english)].flatMap(english => Object.keys(english)),
    screens,
    links,
    looks: features.flatMap(({ themeSections }) => Object.keys(themeSections ?? {})),
    stores: features.flatMap(({ stores }) => Object.keys(stores ?? {}))
  }
  for (const [kind, each] of Object.entries(names)) {
    // Keeps each occurrence after the first. The kind stands on both sides so that a failure tells
    // which group has the duplicate.
    expect([kind, each.filter((name, index) => each.indexOf(name) !== index)]).toEqual([kind, []])
  }
})
