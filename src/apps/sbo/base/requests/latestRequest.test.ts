import { createLatestRequest } from './latestRequest'

test('only the latest response arrives, and no code runs for the others', async () => {
  const ifLatest = createLatestRequest()
  const seen: string[] = []
  const ask = async (text: string, delay: number, fails = false) => {
    try {
      const request = new Promise<string>((resolve, reject) =>
        setTimeout(() => (fails ? reject(new Error(text)) : resolve(text)), delay)
      )
      seen.push(await ifLatest(request))
    } catch {
      seen.push(`${text} failed`)
    } finally {
      seen.push(`${text} is over`)
    }
  }
  void ask('old', 10)
  void ask('failing', 1, true)
  await ask('new', 5)
  void ask('forgotten', 1)
  ifLatest.discard()
  await new Promise(resolve => setTimeout(resolve, 20))
  expect(seen).toEqual(['new', 'new is over'])
})
