test('waits while the page is being left, and continues if it stays', async () => {
  jest.useFakeTimers()
  let leave = () => {}
  Object.assign(globalThis, {
    addEventListener: (event: string, listener: () => void) => {
      if (event === 'beforeunload') leave = listener
    }
  })
  const { waitForPageUnload }: typeof import('./waitForPageUnload.web') = jest.requireActual('./waitForPageUnload.web')
  await waitForPageUnload()

  leave()
  const goOn = jest.fn()
  void waitForPageUnload().then(goOn)
  await jest.advanceTimersByTimeAsync(3000)
  leave()
  await jest.advanceTimersByTimeAsync(4000)
  expect(goOn).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(2000)
  expect(goOn).toHaveBeenCalled()
})
