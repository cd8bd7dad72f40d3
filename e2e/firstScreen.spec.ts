/*
 * Guards the size of the scripts fetched up to the first words on the sign-in screen, using
 * Singapore's build in dist/web, which has to exist.
 */
import { compressedSize, openFirstWords } from '../scripts/firstWords'
import { expect, test } from './fixtures'

/** Maximum size of the scripts, in KB after compression. */
const limit = 412

const advice = `
Load what only later screens need with those screens: use lazyComponent() or import().
The list tells which script has grown; what it holds follows from the imports of the file that it is named after,
and "index" is the start itself. Only what the sign-in screen really needs is a reason to raise the limit.
`

test('the scripts loaded before the sign-in screen stay small', async ({ page, open }) => {
  const { scripts } = await openFirstWords(page, () => open('singapore'))
  const sizes = scripts.map(script => ({ script, size: compressedSize('dist/web/singapore', script) }))
  const sum = sizes.reduce((total, { size }) => total + size, 0)
  // Lists each script with its size, so that a failure shows which one has grown.
  const list = sizes.map(({ script, size }) => `${size.toFixed(1).padStart(8)} KB  ${script}`).join('\n')
  // The limit applies to the sum, and reaching it exactly still passes.
  expect(sum, `The first screen fetches too much:\n${list}\n${advice}`).toBeLessThanOrEqual(limit)
})
