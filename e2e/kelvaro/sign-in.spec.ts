/*
 * Covers the ways into the app before an agent is signed in: passwords, codes, a forgotten
 * password and messages to customer care. The tests go through signInScreens, which finds fields,
 * buttons and messages by text ID, so the same steps work in each market's language. Failures come
 * from three places: the browser context goes offline, the sandbox plans a fault for one request,
 * or a route holds a request until the test decides its fate.
 */
import type { Page, Route } from '@playwright/test'
import { siteFeedback } from '@sandbox/services/sf2'
import { expect, kelvaroMarkets, test } from '../fixtures'
import { english } from '../texts'

const password = 'Dorvelle1'
const code = '123456'

/** What an agent sees and does on the sign-in screens, by text IDs. */
function signInScreens(page: Page, texts: typeof english = english) {
  type Key = keyof typeof english
  // Earlier screens can stay in the document while hidden, so each locator here looks at visible
  // elements only.
  const field = (key: Key) => page.getByLabel(texts[key], { exact: true }).filter({ visible: true })
  const button = (key: Key) =>
    page.getByRole('button', { name: new RegExp(`^${texts[key].replace('?', '')}\\??$`) }).filter({ visible: true })
  // Matches part of an element's text, too, unlike field and button, which need the whole name.
  const text = (key: Key) => page.getByText(texts[key]).filter({ visible: true })
  return {
    field,
    button,
    text,
    async signIn(username: string, secret = password) {
      await field('login.username').fill(`${username}@example.com`)
      await field('login.password').fill(secret)
      // The second press comes during the first one's request.
      await button('login.sign_in').dblclick()
    },
    codeField: () => page.getByRole('textbox', { name: texts['mfa.enter_otp_text'] }).filter({ visible: true }),
    picture: (name: string) => page.screenshot({ path: `test-results/screens/sign-in-${name}.png` }),
    expectSignedIn: () => expect(page.getByTestId('test-home')).toBeVisible()
  }
}

for (const [market, country, texts] of kelvaroMarkets) {
  // Passes the market's own texts, so a missing or wrong translation on these screens makes the
  // locators fail.
  test(`an agent in ${market} signs in with a code`, async ({ open, sandbox }) => {
    const page = await open(market)
    const { signIn, codeField, button, text, expectSignedIn, picture } = signInScreens(page, texts)
    await expect(text('login.welcome')).toBeVisible()
    await picture(`${market}-welcome`)
    await signIn(`codes.${country}`)
    await expect(page.getByText('****0106')).toBeVisible()
    await picture(`${market}-code`)

    // Changes the channel by keyboard alone: the arrow key moves on from the SMS option, and the
    // space bar selects.
    await page.getByRole('radio', { name: texts['mfa.sms_text'] }).focus()
    await page.keyboard.press('ArrowRight')
    await page.keyboard.press('Space')
    await expect(page.getByText('c****@e****.com')).toBeVisible()
    // Exactly one message per channel: the double press in signIn must not have sent a second SMS.
    await expect.poll(() => sandbox.messages.map(({ channel }) => channel)).toEqual(['sms', 'email'])

    // The phone may end the app while the agent looks up the code in another one.
    await page.reload()
    await expect(page.getByText('c****@e****.com')).toBeVisible()
    await codeField().fill(code)
    await button('mfa.verify').click()
    await expectSignedIn()
  })
}

test('an error appears beside a wrong password, and nothing typed is lost', async ({ open }) => {
  const page = await open('singapore')
  const { signIn, field, button, text, expectSignedIn, picture } = signInScreens(page)
  await button('login.sign_in').click()
  await expect(text('login.username_missing')).toBeVisible()
  await signIn('agent.sg', 'wrong')
  await expect(text('login.wrong_password')).toBeVisible()
  // With the focus already in the field, the agent can type at once, and the next lines rely on
  // that.
  await expect(field('login.password')).toBeFocused()
  await picture('wrong-password')
  // Types into whatever has the focus, without clearing it. The field then holds only the new
  // password, so the wrong one must have been replaced by the first key.
  await page.keyboard.type(password)
  await expect(field('login.password')).toHaveValue(password)
  await expect(text('login.wrong_password')).toHaveCount(0)

  await button('login.forgot_password').click()
  await expect(field('login.email_address')).toHaveValue('agent.sg@example.com')
  await page.goBack()
  await expect(button('login.forgot_password')).toBeVisible()
  // Someone else may open the app next.
  await page.reload()
  await expect(field('login.username')).toHaveValue('')
  await field('login.username').fill('agent.sg@example.com')
  await field('login.password').fill(password)
  // Enter has to submit the form just as the button does.
  await field('login.password').press('Enter')
  await expectSignedIn()
})

test('wrong codes can be typed over, until the account is locked', async ({ open }) => {
  const page = await open('singapore')
  const { signIn, codeField, text, picture } = signInScreens(page)
  await signIn('codes.sg')
  // Types key by key, because fill() would clear the field itself and hide whether the app
  // replaces a wrong code.
  const type = async (digits: string) => {
    await codeField().pressSequentially(digits)
    await codeField().press('Enter')
  }
  await type('111111')
  await expect(text('mfa.error_message.INVALID_GRANT')).toBeVisible()
  await expect(codeField()).toHaveValue('111111')
  // New input replaces the wrong code.
  await type('2222')
  await expect(codeField()).toHaveValue('2222')
  await expect(text('mfa.error_message.INVALID_GRANT')).toBeVisible()
  // Sends 333332 and then 333331, after which the message must count 2 and then 1. That makes
  // 444444 the last try, which locks the account.
  for (const left of [2, 1]) {
    await type(`33333${left}`)
    await expect(page.getByText(`locked: ${left}`)).toBeVisible()
  }
  await picture('wrong-code')
  await type('444444')
  await expect(text('login.account_locked')).toBeVisible()
  await picture('locked')
})

test('a pending code is dropped when another name is typed', async ({ open }) => {
  const page = await open('singapore')
  const { signIn, codeField, field } = signInScreens(page)
  await signIn('codes.sg')
  await expect(codeField()).toBeVisible()
  await page.goBack()
  await field('login.username').fill('agent.sg@example.com')
  // A reload normally brings a pending code screen back, so this shows that typing another name
  // has discarded it.
  await page.reload()
  await expect(field('login.username')).toBeVisible()
  await expect(codeField()).toHaveCount(0)
})

test('an expired code can be replaced by a new one without a wait', async ({ open, sandbox }) => {
  const page = await open('singapore')
  const { signIn, codeField, button, text, expectSignedIn } = signInScreens(page)
  await signIn('codes.sg')
  // The countdown starts at one minute at the most, so the pattern takes 1:00 or anything from
  // 0:00 up, as some seconds may have passed.
  await expect(page.getByRole('button', { name: /^New code in (1:00|0:\d\d)$/ })).toBeDisabled()
  // Moves the sandbox's clock on by 301 seconds, so the code has expired without the test having
  // to wait.
  sandbox.clock.forward(301)
  await codeField().fill(code)
  await button('mfa.verify').click()
  await expect(text('mfa.error_message.OTP_EXPIRED')).toBeVisible()
  await button('mfa.resend').click()
  // The expired code has to be gone from the field, so that it is not sent again by mistake.
  await expect(codeField()).toHaveValue('')
  await codeField().fill(code)
  await button('mfa.verify').click()
  await expectSignedIn()
})

test.describe('accounts that may not sign in', () => {
  // "as const" keeps the keys as literal types. As plain strings, text() would not accept them.
  for (const [username, key] of [
    ['locked.sg', 'login.account_locked'],
    ['consumer.sg', 'login.not_an_agent'],
    ['developer.sg', 'login.unsupported_account_type']
  ] as const) {
    test(username, async ({ open }) => {
      const { signIn, text } = signInScreens(await open('singapore'))
      await signIn(username)
      await expect(text(key)).toBeVisible()
    })
  }
})

test('an agent without a connection can retry the sign-in', async ({ open, context, sandbox }) => {
  const page = await open('singapore')
  const { signIn, field, button, text, expectSignedIn, picture } = signInScreens(page)
  // The page has to be loaded before the connection goes, or there would be no screen to test.
  await expect(text('login.welcome')).toBeVisible()
  await context.setOffline(true)
  await signIn('agent.sg', 'wrong')
  await expect(text('login.network_unavailable')).toBeVisible()
  await expect(button('login.sign_in')).toBeEnabled()
  await picture('offline')
  // The notice stays until it is pressed, but covers neither the help button nor other messages.
  await button('login.need_help').click()
  await button('common.back').click()
  // The wrong password must not be sent again.
  await field('login.password').fill(password)
  await expect(button('common.refresh')).toHaveCount(0)
  await context.setOffline(false)

  // Only one request is refused, so these are single presses rather than signIn, whose double
  // press could blur which attempt gets the 503.
  sandbox.faults.plan({ path: '/authentication', kind: '503', times: 1 })
  await button('login.sign_in').click()
  await expect(text('login.no_answer')).toBeVisible()
  await button('login.sign_in').click()
  await expectSignedIn()
})

test('a forgotten password', async ({ open, context, sandbox }) => {
  const page = await open('singapore')
  const { field, button, text, picture } = signInScreens(page)
  await expect(text('login.welcome')).toBeVisible()
  await context.setOffline(true)
  // The notice has to appear from the loss of connection alone, as nothing has been sent yet.
  await expect(text('login.network_unavailable')).toBeVisible()
  await context.setOffline(false)
  await button('login.forgot_password').click()
  await button('login.reset_password').click()
  await expect(text('login.email_invalid')).toBeVisible()

  await field('login.email_address').fill('nobody@example.com')
  await button('login.reset_password').click()
  await expect(text('login.error_email_notregistered')).toBeVisible()

  // The capitals test two things: the address is still recognised, and the sign-in screen later
  // shows it exactly as typed.
  await field('login.email_address').fill('Agent.SG@example.com')
  await expect(text('login.error_email_notregistered')).toHaveCount(0)
  sandbox.faults.plan({ path: '/sf2', kind: 'offline', times: 1 })
  await button('login.reset_password').click()
  await expect(text('login.no_answer')).toBeVisible()

  await button('login.reset_password').click()
  await expect(text('login.check_your_email')).toBeVisible()
  await picture('forgotten')
  await button('common.ok').click()
  // Waits until the confirmation is closed, so that the next press reaches the screen beneath it.
  await expect(button('common.ok')).toHaveCount(0)
  await button('common.back').click()
  await expect(field('login.username')).toHaveValue('Agent.SG@example.com')
})

test('a message to customer care survives a lost connection', async ({ open, sandbox }) => {
  const page = await open('singapore')
  const { field, button, text, picture } = signInScreens(page)
  await button('login.need_help').click()
  await picture('support')
  await button('login.message_us').click()
  await button('common.next').click()
  await expect(text('login.email_invalid')).toBeVisible()
  await field('login.email_address').fill('agent.sg@example.com')
  await button('common.next').click()
  await field('login.how_can_we_help').fill('My codes go to an old number.')

  sandbox.faults.plan({ path: '/sf2', kind: 'offline', times: 1 })
  await button('login.send_message').click()
  await expect(text('login.message_not_sent')).toBeVisible()
  await picture('message')
  await button('common.back').click()
  await button('common.next').click()
  // The text has to outlast both the failed request and the way back to the previous step.
  await expect(field('login.how_can_we_help')).toHaveValue('My codes go to an old number.')
  await button('login.send_message').click()
  await expect(text('login.thank_you')).toBeVisible()
  // An array matches only at equal length, so the failed attempt must have left no message behind
  // and the second exactly one.
  expect(siteFeedback(sandbox.world)).toMatchObject([
    { email: 'agent.sg@example.com', message: 'My codes go to an old number.' }
  ])
})

test('an agent can leave while a message is sent, stays where they went, and sees the result there', async ({
  open,
  context
}) => {
  const page = await open('singapore')
  const { field, button, text } = signInScreens(page)
  const sent: Route[] = []
  // Collects each request without answering it, so it stays pending until a test step aborts it or
  // lets it go. "void" drops the number that push returns.
  await context.route('**/site-feedback*', route => void sent.push(route))

  /** Returns the request, which still waits for its response. */
  async function sendAndLeave() {
    await button('login.need_help').click()
    await button('login.message_us').click()
    await field('login.email_address').fill('agent.sg@example.com')
    await button('common.next').click()
    await field('login.how_can_we_help').fill('My codes go to an old number.')
    await button('login.send_message').click()
    // Goes back three times, from the message to the start, and checks the heading after each
    // press, so that none is made before the previous screen has appeared.
    for (const title of ['login.message_us', 'login.customer_support', 'login.welcome'] as const) {
      await button('common.back').click()
      await expect(page.getByRole('heading', { name: english[title] }).filter({ visible: true })).toBeVisible()
    }
    await expect.poll(() => sent.length).toBe(1)
    // Taking the request out empties the list, so the second call can expect a length of 1 again.
    return sent.pop()!
  }

  await (await sendAndLeave()).abort()
  await expect(text('login.message_not_sent')).toBeVisible()
  // Lets the held request continue as if it had not been intercepted, so this time it gets a real
  // answer.
  await (await sendAndLeave()).fallback()
  await expect(text('login.thank_you')).toBeVisible()
  // The result must not pull the agent away from the screen they went to.
  await expect(text('login.welcome')).toBeVisible()
})
