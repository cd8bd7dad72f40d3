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
  const onStay = jest.fn()
  void waitForPageUnload().then(onStay)
  await jest.advanceTimersByTimeAsync(3000)
  leave()
  await jest.advanceTimersByTimeAsync(4000)
  expect(onStay).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(2000)
  expect(onStay).toHaveBeenCalled()
})
