import { incomingLinks } from '@platform/links/incomingLinks'
import { storeEarlyLinks, takeOpeningLink } from './openingLink'

test('a running app follows each link that it is opened with, and the last one from before the sign-in', async () => {
  const opening = jest.spyOn(incomingLinks, 'getInitialLink')
  let arrive: (link: string) => void = () => undefined
  jest.spyOn(incomingLinks, 'observe').mockImplementation(listener => {
    arrive = listener
    return () => undefined
  })
  for (const link of ['/pro/v2/lead/1', '/pro/v2/lead/2']) {
    opening.mockResolvedValueOnce(link)
    expect(await takeOpeningLink()).toBe(link)
  }
  storeEarlyLinks()
  for (const link of ['/listings', '/profile']) arrive(link)
  opening.mockResolvedValue('/dashboard')
  expect(await takeOpeningLink()).toBe('/profile')
})
