import { asyncStore } from '@platform/storage/asyncStore'
import { makeAutoObservable, runInAction } from 'mobx'
import { flushStores, hydrate } from './persist'

class Hints {
  isSeen = false
  seenOn: string[] = []
  constructor() {
    makeAutoObservable(this)
  }
}

test('changes made before the record is loaded are kept and saved', async () => {
  await asyncStore.setItem('hints', '{"isSeen":true,"seenOn":["May"]}')
  const hints = new Hints()
  const restored = hydrate('hints', hints, ['isSeen', 'seenOn'])
  hints.seenOn.push('June')
  await restored
  expect(hints).toMatchObject({ isSeen: true, seenOn: ['June'] })
  await flushStores()
  expect(await asyncStore.getItem('hints')).toBe('{"isSeen":true,"seenOn":["June"]}')
})

test('saving a change keeps what another tab has changed', async () => {
  const hints = new Hints()
  await hydrate('tab-hints', hints, ['isSeen', 'seenOn'])
  await asyncStore.setItem('tab-hints', '{"isSeen":false,"seenOn":["June"]}')
  runInAction(() => {
    hints.isSeen = true
  })
  await flushStores()
  expect(JSON.parse((await asyncStore.getItem('tab-hints'))!)).toEqual({ isSeen: true, seenOn: ['June'] })
})

test('the first change also saves unchanged fields, because start-up reads the language there', async () => {
  const hints = new Hints()
  await hydrate('new-hints', hints, ['isSeen', 'seenOn'])
  runInAction(() => {
    hints.isSeen = true
  })
  await flushStores()
  expect(JSON.parse((await asyncStore.getItem('new-hints'))!)).toEqual({ isSeen: true, seenOn: [] })
})
