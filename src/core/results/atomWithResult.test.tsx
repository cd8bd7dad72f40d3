import { createContainer, transient } from '@core/container/container'
import { render, screen } from '@testing-library/react-native'
import { type Atom, atom, createStore, Provider, useAtomValue } from 'jotai'
import { Text } from 'react-native'
import { defer, EMPTY, Subject, startWith, switchMap } from 'rxjs'
import { atomWithResult } from './atomWithResult'
import { HydrateAtoms } from './HydrateAtoms'
import { ObservableUseCase } from './ObservableUseCase'
import { Loading, type Result, success } from './Result'
import { setUpContainer } from './rootContainer'

const requests: { name: string; answers: Subject<Result<string>> }[] = []

@transient()
class GreetUseCase extends ObservableUseCase<[string], string> {
  execute(name: string) {
    return defer(() => {
      const answers = new Subject<Result<string>>()
      requests.push({ name, answers })
      return answers.pipe(startWith(Loading))
    })
  }
  onException() {}
}

function answer(request: number, greeting: string) {
  requests[request]!.answers.next(success(greeting))
  requests[request]!.answers.complete()
}

let store: ReturnType<typeof createStore>
beforeEach(() => {
  requests.length = 0
  store = createStore()
  setUpContainer(store, createContainer())
})

const settle = () => new Promise(resolve => setTimeout(resolve, 5))
const names = () => requests.map(({ name }) => name)
const open = (result: Atom<unknown>) => store.sub(result, () => undefined)

test('a change of what the factory read starts again, and drops the earlier request', async () => {
  const nameAtom = atom('Mei')
  const resultAtom = atomWithResult((invoke, get) => invoke(GreetUseCase, get(nameAtom)), { initialValue: null })
  expect(store.get(resultAtom)).toBeNull()
  open(resultAtom)
  expect(store.get(resultAtom)).toEqual(Loading)

  store.set(nameAtom, 'Arif')
  expect(store.get(resultAtom)).toEqual(Loading)
  answer(0, 'Hello Mei')
  expect(store.get(resultAtom)).toEqual(Loading)
  answer(1, 'Hello Arif')
  expect(store.get(resultAtom)).toEqual(success('Hello Arif'))
  expect(names()).toEqual(['Mei', 'Arif'])
})

test('the same parameters run again when they are written again, until the result is reset', () => {
  const paramsAtom = atom<{ params: string; key: number } | null>(null)
  const resultAtom = atomWithResult((invoke, get) => {
    const request = get(paramsAtom)
    return request ? invoke(GreetUseCase, request.params) : EMPTY
  })
  open(resultAtom)
  expect(store.get(resultAtom)).toBeUndefined()

  store.set(paramsAtom, { params: 'Mei', key: 1 })
  answer(0, 'Hello')
  store.set(paramsAtom, { params: 'Mei', key: 2 })
  expect(store.get(resultAtom)).toEqual(Loading)
  answer(1, 'Hello again')
  expect(store.get(resultAtom)).toEqual(success('Hello again'))

  store.set(paramsAtom, null)
  expect(store.get(resultAtom)).toBeUndefined()
  expect(names()).toEqual(['Mei', 'Mei'])
})

test('what the stream reads later is as new as that moment, and starts nothing', () => {
  const nameAtom = atom('Mei')
  const asks = new Subject<void>()
  const resultAtom = atomWithResult((invoke, get) => asks.pipe(switchMap(() => invoke(GreetUseCase, get(nameAtom)))))
  open(resultAtom)
  asks.next()
  store.set(nameAtom, 'Arif')
  expect(names()).toEqual(['Mei'])
  asks.next()
  expect(names()).toEqual(['Mei', 'Arif'])
  expect(requests[0]!.answers.observed).toBe(false)
})

test('a result outlives its screen without a second request; one that nobody waits for is given up', async () => {
  const resultAtom = atomWithResult(invoke => invoke(GreetUseCase, 'Mei'))
  open(resultAtom)()
  const leave = open(resultAtom)
  await settle()
  expect(requests[0]!.answers.observed).toBe(true)
  expect(names()).toEqual(['Mei'])

  leave()
  await settle()
  expect(requests[0]!.answers.observed).toBe(false)

  const leaveAgain = open(resultAtom)
  answer(1, 'Hello')
  leaveAgain()
  await settle()
  open(resultAtom)
  expect(store.get(resultAtom)).toEqual(success('Hello'))
  expect(names()).toEqual(['Mei', 'Mei'])
})

const guestAtom = atom('nobody')
const greetingAtom = atomWithResult((invoke, get) => invoke(GreetUseCase, get(guestAtom)))
const Greeting = () => <Text>{`${useAtomValue(guestAtom)} ${useAtomValue(greetingAtom)?.status}`}</Text>

test('a feature has a store of its own, with its values and the container around it', () => {
  const feature = (name: string) => (
    <Provider store={store}>
      <HydrateAtoms
        atomValues={[
          [guestAtom, 'replaced'],
          [guestAtom, name]
        ]}
      >
        <Greeting />
      </HydrateAtoms>
    </Provider>
  )
  render(feature('Mei'))
  expect(screen.getByText('Mei loading')).toBeTruthy()
  screen.rerender(feature('later change'))
  expect(screen.getByText('Mei loading')).toBeTruthy()
  expect(store.get(guestAtom)).toBe('nobody')
  expect(names()).toEqual(['Mei'])
})
