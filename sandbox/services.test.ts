import { mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { services } from './services'

const { readBuildSettings } = require('../build-settings')
const asked: Record<'kelvaro' | 'sembrio', string[]> = require('../services')

test('each service that the app asks is among those that a release needs an address of', () => {
  const others = ['downloads', 'map-tiles', 'pictures']
  const known = [...asked.kelvaro, ...asked.sembrio, ...others]
  expect(Object.keys(services).filter(name => !known.includes(name))).toEqual([])
})

test.each([
  ['release', 'sembrio-accounts, sembrio-assets'],
  ['internal', undefined]
])('a build of the flavor "%s" names what its settings lack: %s', (flavor, missing) => {
  const addresses = Object.fromEntries(
    asked.sembrio
      .filter(name => !missing?.includes(name) || name === 'sembrio')
      .map(name => [name, { production: { all: `https://${name}.example` } }])
  )
  const file = join(mkdtempSync(join(tmpdir(), 'settings-')), 'production.json')
  writeFileSync(file, JSON.stringify({ flavor, addresses }))
  const read = () => readBuildSettings({ BUILD_PROFILE: 'sembrio', SETTINGS_FILE: file })
  if (missing) expect(read).toThrow(`of: ${missing}`)
  else expect(read().settings.addresses).toEqual(addresses)
})
