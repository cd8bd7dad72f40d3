let press: (event: { key: string }) => void

window.addEventListener = (_: string, listener: unknown) => {
  press = listener as typeof press
}
const { watchBackPresses }: typeof import('./backPresses.web') = require('./backPresses.web')

test('Escape goes to the newest first, and no further than to the one that keeps it', () => {
  const asked: string[] = []
  const watch = (name: string, keeps: boolean) =>
    watchBackPresses(() => {
      asked.push(name)
      return keeps
    })
  watch('screen', true)
  const leaveSheet = watch('sheet', true)
  watch('menu', false)

  press({ key: 'Enter' })
  press({ key: 'Escape' })
  expect(asked).toEqual(['menu', 'sheet'])
  leaveSheet()
  press({ key: 'Escape' })
  expect(asked.slice(2)).toEqual(['menu', 'screen'])
})
