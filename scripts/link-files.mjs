// Writes the two files with which websites let phones open their links in the installed app.
import { mkdir, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'

const require = createRequire(import.meta.url)
const { ios, android } = require('../app.config')
const { readBuildSettings } = require('../build-settings')
const { linkHosts, pathsOf } = require('../web-links')

const [team, ...fingerprints] = process.argv.slice(2)
const isFingerprint = text => /^([\dA-F]{2}:){31}[\dA-F]{2}$/.test(text)
if (!/^[\dA-Z]{10}$/.test(team) || fingerprints.length === 0 || !fingerprints.every(isFingerprint)) {
  console.error('Pass the ID of your Apple team, and the SHA-256 fingerprint of the key that signs the Android app.')
  process.exit(2)
}
const build = readBuildSettings()
const { pages, dynamicLinks } = linkHosts(build)
const hosts = [...pages, ...dynamicLinks]
if (hosts.length === 0) {
  console.error('The settings name no domains whose links open the app.')
  process.exit(2)
}

const components = pathsOf(build.market).map(path => ({ '/': path.replaceAll('.*', '*') }))
if (dynamicLinks.length > 0) components.push({ '/': '/', '?': { link: '?*' } })
const files = {
  'apple-app-site-association': {
    applinks: { details: [{ appIDs: [`${team}.${ios.bundleIdentifier}`], components }] }
  },
  'assetlinks.json': [
    {
      relation: ['delegate_permission/common.handle_all_urls'],
      target: { namespace: 'android_app', package_name: android.package, sha256_cert_fingerprints: fingerprints }
    }
  ]
}
const folder = `dist/links/${build.market}`
await mkdir(folder, { recursive: true })
for (const [name, content] of Object.entries(files)) {
  await writeFile(`${folder}/${name}`, `${JSON.stringify(content, null, 2)}\n`)
}
console.log(`${folder} has the files for /.well-known/ on ${hosts.join(', ')}`)
