test('waits while the page is being left, and continues if it stays', async () => {
  jest.useFakeTimers()
  let leave = () => {}
  Object.assign(globalThis, {
    addEventListener: (event: string, listener: () => void) => {
      if (event === 'beforeunload') leave = listener
    }
  })
  const { untilPageStays }: typeof import('./untilPageStays.web') = jest.requireActual('./untilPageStays.web')
  await untilPageStays()

  leave()
  const goOn = jest.fn()
  void untilPageStays().then(goOn)
  await jest.advanceTimersByTimeAsync(3000)
  leave()
  await jest.advanceTimersByTimeAsync(4000)
  expect(goOn).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(2000)
  expect(goOn).toHaveBeenCalled()
})
