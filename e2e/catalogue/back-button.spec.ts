/*
 * Opens five kinds of overlay and closes each of them twice, first with the browser's back button
 * and then with Escape. Each row names a page of the catalogue, an example on it and the dialog's
 * accessible name.
 */
import { expect, test } from './fixtures'

for (const [family, example, name] of [
  ['Bottom sheet', 'A choice', 'State'],
  ['Content sheet', 'As high as its content', 'Sort by'],
  ['Compact modal', 'Higher than the window', 'What is wrong with this listing?'],
  ['Modal', 'In a window', undefined],
  ['Select field, floating list', 'A list', undefined]
] as const) {
  test(`the browser's back button closes what is open, and the page stays: ${family}`, async ({ openPage }) => {
    const page = await openPage(family)
    // Compared after each way of closing, because going back must not leave the page.
    const address = page.url()
    const open = page.getByTestId(`example-${example}`).getByRole('button')
    // Where the name is undefined, any dialog matches.
    const shown = page.getByRole('dialog', { name })
    for (const close of [() => page.goBack(), () => page.keyboard.press('Escape')]) {
      await open.tap()
      await expect(shown).toBeVisible()
      await close()
      await expect(shown).toHaveCount(0)
      expect(page.url()).toBe(address)
    }
  })
}
