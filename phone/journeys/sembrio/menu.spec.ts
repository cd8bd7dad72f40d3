import { test } from '../../fixtures'
import { logIn } from '../signIn'

test('Quarlo opens from the menu, with the figures of a building', async ({ phone }) => {
  await logIn(phone)
  await phone.press('navigation-menu-button')
  await phone.press({ text: 'Insights' })
  await phone.press({ text: 'Quarlo' })
  await phone.press('quarlo-open-projects')
  await phone.press('quarlo-project')
  await phone.see('quarlo-clear')
})
