/*
 * Walks through Quarlo in one pass: filters for condos, opens and sorts the transactions, goes
 * from a sale to its project, then clears that and reaches a project from the list of projects.
 * Presses rely on the screens opened before them.
 */
import { test } from '../../fixtures'
import { logIn } from '../signIn'

test('Quarlo opens from the menu, and leads from filtered sales to a project', async ({ phone }) => {
  await logIn(phone)
  await phone.press('navigation-menu-button')
  await phone.press({ text: 'Insights' })
  await phone.press({ text: 'Quarlo' })
  await phone.press('quarlo-filters')
  await phone.press('quarlo-filter-CONDO')
  await phone.press('quarlo-from')
  await phone.press('header-icon-id')
  await phone.press('quarlo-open-transactions')
  await phone.press('quarlo-sort-price')
  await phone.press('quarlo-sale')
  await phone.press('quarlo-show-project')
  await phone.press('quarlo-clear')
  await phone.press('quarlo-open-projects')
  await phone.press('quarlo-project')
  await phone.see('quarlo-clear')
})
