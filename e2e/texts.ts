import { readdirSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import type { Texts } from '@kvo/base/texts/Texts'

const require = createRequire(__filename)
const app = join(__dirname, '../src/apps/kvo')

/** Collects all texts of the Kelvaro flavour. */
function collectTexts(language: 'en' | 'th'): Texts {
  const places = [
    'base/texts',
    'base/texts/signedIn',
    ...readdirSync(join(app, 'features'), { recursive: true, encoding: 'utf8' })
      .filter(name => name.endsWith('/texts'))
      .map(name => `features/${name}`)
  ]
  const tables = places.flatMap(place => {
    try {
      return [require(join(app, place, language))[language]]
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'MODULE_NOT_FOUND') return []
      throw error
    }
  })
  return Object.assign({}, ...tables)
}

export const english = collectTexts('en')
export const thai = collectTexts('th')
