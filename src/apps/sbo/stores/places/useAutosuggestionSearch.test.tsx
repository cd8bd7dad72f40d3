import { ApolloProvider } from '@apollo/client/react'
import { act, renderHook } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { createAppContext } from '../../base/app-context/createAppContext'
import { createClient } from '../../base/graphql/createClient'
import { useAutosuggestionSearch } from './useAutosuggestionSearch'

const client = createClient(createAppContext('production').apolloClientConfig)
const query = jest.spyOn(client, 'query')
const wrapper = ({ children }: PropsWithChildren) => <ApolloProvider client={client}>{children}</ApolloProvider>
const level = (name: string) => ({ nanoId: name, text: { en_GB: name } })
const settle = () => act(async () => undefined)

/** Mocks requests that the test can resolve or reject. */
function mockPendingResponses() {
  const answers: { resolve: (data: unknown) => void; reject: (error: Error) => void }[] = []
  query.mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        answers.push({ resolve: data => resolve({ data: { autocomplete: { data } } } as never), reject })
      })
  )
  return answers
}

test('only the latest response counts, and each place has its deepest level', async () => {
  const answers = mockPendingResponses()
  const { result } = renderHook(useAutosuggestionSearch, { wrapper })
  act(() => {
    result.current.setSearchText('elm')
    void result.current.query({ keyword: 'el' })
    void result.current.query({ keyword: 'elm' })
  })
  answers[1]!.resolve([
    { level1: level('Selangor'), level3: level('Elmina'), level5: level('The Elm') },
    { level1: level('Selangor'), level2: level('Elm') },
    {}
  ])
  answers[0]!.resolve([])
  await settle()
  expect(result.current.formattedSearchResult.map(place => place.level)).toEqual([5, 2])
  expect(result.current.isSearchLoading).toBe(false)
})

test('a failed search has an error; clearing it drops pending responses', async () => {
  const answers = mockPendingResponses()
  const { result } = renderHook(useAutosuggestionSearch, { wrapper })
  act(() => void result.current.query({ keyword: 'elm' }))
  answers[0]!.reject(new Error('gone'))
  await settle()
  expect(result.current).toMatchObject({ searchDataError: new Error('gone'), isSearchLoaded: true })

  act(() => void result.current.query({ keyword: 'elm' }))
  act(() => result.current.clearSearchInputData())
  answers[1]!.resolve([{ level1: level('Selangor') }])
  await settle()
  expect(result.current).toMatchObject({ searchDataResult: [], searchDataError: null, isSearchLoading: false })
})
