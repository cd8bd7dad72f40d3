// Builds a signed update of the scripts that phones have installed, with a folder per version and platform. Takes the
// path of the private key that belongs to the settings' certificate.
import { createHash, createPrivateKey, randomUUID, sign, X509Certificate } from 'node:crypto'
import { readFile, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { basename } from 'node:path'
import { quiet, run } from './run.mjs'

const require = createRequire(import.meta.url)
const { getConfig } = require('expo/config')

const [keyFile] = process.argv.slice(2)
const { runtimeVersion, updates } = require('../app.config')
if (!keyFile || !updates) {
  console.error('Pass the path of the private key, and name settings with `scriptUpdates` in SETTINGS_FILE.')
  process.exit(2)
}
const key = createPrivateKey(await readFile(keyFile))
if (!new X509Certificate(await readFile(updates.codeSigningCertificate)).checkPrivateKey(key)) {
  console.error('The private key does not belong to the certificate in the settings.')
  process.exit(2)
}

const hash = (algorithm, data, encoding) => createHash(algorithm).update(data).digest(encoding)

for (const platform of ['ios', 'android']) {
  const path = `${runtimeVersion}/${platform}`
  const folder = `dist/updates/${path}`
  await run('expo', ['export', '-p', platform, '--output-dir', folder], { env: quiet })
  const { bundle, assets } = JSON.parse(await readFile(`${folder}/metadata.json`, 'utf8')).fileMetadata[platform]

  const describe = async (file, contentType) => {
    const data = await readFile(`${folder}/${file}`)
    const url = `${updates.url.replace(/\/$/, '')}/${path}/${file}`
    return { hash: hash('sha256', data, 'base64url'), key: hash('md5', data, 'hex'), contentType, url }
  }
  const manifest = JSON.stringify({
    id: randomUUID(),
    createdAt: new Date().toISOString(),
    runtimeVersion,
    launchAsset: await describe(bundle, 'application/javascript'),
    assets: await Promise.all(
      assets.map(async ({ path: file, ext }) => ({
        ...(await describe(file, 'application/octet-stream')),
        // Scripts look for their assets under this name.
        key: basename(file),
        fileExtension: `.${ext}`
      }))
    ),
    metadata: {},
    extra: { expoClient: getConfig('.', { isPublicConfig: true }).exp }
  })
  const signature = sign('sha256', Buffer.from(manifest), key).toString('base64')
  // The response to phones that look for an update, with the signature in a header of its only part.
  const response = [
    '--update',
    'content-disposition: form-data; name="manifest"',
    'content-type: application/json',
    `expo-signature: sig="${signature}", keyid="${updates.codeSigningMetadata.keyid}"`,
    '',
    manifest,
    '--update--',
    ''
  ]
  await writeFile(`${folder}/update`, response.join('\r\n'))
  console.log(`Built ${folder}`)
}
