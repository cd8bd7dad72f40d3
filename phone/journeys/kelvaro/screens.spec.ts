/*
 * Opens the screens of a shared table in groups of ten, one test for each group. A row names a
 * tab, the presses that lead on from it and the sign to wait for. Failures are collected, so one
 * broken screen doesn't hide the others.
 */
import { screens } from '../../../e2e/kelvaro/screens'
import { expect, test } from '../../fixtures'
import { signIn } from '../signIn'

/** How many screens each test opens. */
const share = 10

test.skip(({ market }) => market !== 'singapore', 'Other markets lack some of them')

// With 25 screens, the tests would start at numbers 1, 11 and 21, and the last would open five.
for (let first = 0; first < screens.length; first += share) {
  test(`every screen opens, from number ${first + 1}`, async ({ phone }) => {
    const texts = await signIn(phone)
    const errors: string[] = []
    for (const [tab, presses, sign] of screens.slice(first, first + share)) {
      try {
        // Starts afresh, so that a screen doesn't depend on where the one before it ended.
        await phone.start()
        await phone.press({ text: texts[tab] })
        for (const press of presses) {
          // An entry such as "price=500" types 500 into the field "price". Without an equals sign,
          // `text` is undefined and the entry is pressed.
          const [id = '', text] = press.split('=')
          await (text ? phone.type(id, text) : phone.press(id))
        }
        await phone.see(sign)
      } catch (error) {
        // Go on with the other screens.
        errors.push(`${[tab, ...presses].join(' > ')}\n${error instanceof Error ? error.stack : error}`)
      }
    }
    // Comparing the text itself makes the runner print all collected errors.
    expect(errors.join('\n\n')).toBe('')
  })
}
