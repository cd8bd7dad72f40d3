import { expect, test } from '../fixtures'
import { expectSignedIn, logIn } from './logIn'

test('no script can read a token from what the browser keeps', async ({ open, page }) => {
  await open('sembrio')
  const [loginResponse] = await Promise.all([
    page.waitForResponse(response => response.url().includes('/jwt/login') && response.ok()),
    logIn(page)
  ])
  const { accessToken, refreshToken, idToken } = await loginResponse.json()
  await expectSignedIn(page)
  // Encrypting the session takes a moment.
  await expect
    .poll(() => page.evaluate(() => Object.keys(localStorage)))
    .toEqual(expect.arrayContaining(['protected\\default\\AUTH_TOKEN', 'protected\\async\\AuthToken']))

  const storedData = await page.evaluate(async () => {
    const finished = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result)
        request.onerror = () => reject(request.error)
      })
    const records: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie]
    for (const { name } of await indexedDB.databases()) {
      const database = await finished(indexedDB.open(name!))
      for (const store of database.objectStoreNames)
        records.push(await finished(database.transaction(store).objectStore(store).getAll()))
      database.close()
    }
    return JSON.stringify(records)
  })
  expect(storedData).toContain('AUTH_TOKEN')
  for (const token of [accessToken, refreshToken, idToken]) {
    expect(token).toBeTruthy()
    expect(storedData).not.toContain(token)
  }
  expect(storedData).not.toMatch(/eyJ[\w-]+\./)
})
