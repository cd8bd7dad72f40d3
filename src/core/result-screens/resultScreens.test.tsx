import { ConnectionError, HTTPError, TimeoutError } from '@core/network/errors'
import { failure, Loading, type Result, success } from '@core/results/Result'
import { setAppLocale } from '@core/translations/appLocale'
import { NavigationContext } from '@react-navigation/native'
import { expectConsoleMessage } from '@sandbox/testing/complaints'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { BaseColors } from '@vimble/tokens/BaseColors'
import { atom, createStore, Provider } from 'jotai'
import type { ReactElement } from 'react'
import { StyleSheet, Text } from 'react-native'
import type { ReactTestRendererJSON } from 'react-test-renderer'
import { LoadingIndicator } from './LoadingIndicator'
import { ResultLoader } from './ResultLoader'
import { ResultNavHeader } from './ResultNavHeader'
import { ScreenErrorBoundary } from './ScreenErrorBoundary'

const errorWith = (status: number, contentType: string) =>
  new HTTPError(
    { method: 'GET', url: 'https://a.test/' } as HTTPError['request'],
    new Response(null, { status, headers: { 'cf-ray': '8f2c-SIN', 'content-type': contentType } })
  )

function Broken(): never {
  throw new Error('broken')
}

const connection = 'There seems to be a problem with your connection.'
const unexpected = 'Sorry, there seems to be an unexpected error.'

describe('the reason of a failure', () => {
  it.each<[string, unknown, string, string | RegExp]>([
    ['no connection', new ConnectionError(), 'Mine', connection],
    ['a time-out', new TimeoutError(), 'Mine', connection],
    ['a block', errorWith(403, 'text/html; charset=utf-8'), 'Mine', /customer support team at \S+@\S+$/],
    ['a refusal', errorWith(403, 'application/json'), 'Mine', 'Mine'],
    ['a refusal without a reason from the caller', errorWith(403, 'application/json'), '', unexpected],
    ['anything else', new Error('no'), '', unexpected]
  ])('%s', (_, exception, extra, reason) => {
    render(<ResultLoader atom={atom(failure(exception))} extraErrorReason={() => extra} />)
    screen.getByText(reason)
    expect(screen.queryByText('8f2c-SIN') !== null).toBe(reason instanceof RegExp)
    fireEvent.press(screen.getByText('Retry'))
  })
})

it('shows failures in Thai to Thai agents', () => {
  setAppLocale('th-TH')
  render(<ResultLoader atom={atom(failure(errorWith(403, 'text/html')))} />)
  screen.getByText('เกิดข้อผิดพลาด')
  screen.getByText(/^Cloudflare บล็อก.* \S+@\S+$/)
  screen.getByText('ลองอีกครั้ง')
  setAppLocale('en-SG')
})

it('shows each state of a result, with the header until there is content', () => {
  const store = createStore()
  const outcome = atom<Result<string>>(Loading)
  const retry = jest.fn(() => store.set(outcome, Loading))
  render(
    <Provider store={store}>
      <ResultLoader
        atom={outcome}
        onRetry={retry}
        HeaderComponent={<Text>Header</Text>}
        LoadingComponent={() => <Text>Wait</Text>}
      >
        <Text>Content</Text>
      </ResultLoader>
    </Provider>
  )
  const shown = () => ['Header', 'Wait', 'Retry', 'Content'].filter(text => screen.queryByText(text))
  expect(shown()).toEqual(['Header', 'Wait'])

  act(() => store.set(outcome, failure(new Error('no'))))
  expect(shown()).toEqual(['Header', 'Retry'])

  fireEvent.press(screen.getByText('Retry'))
  expect(retry).toHaveBeenCalledTimes(1)
  expect(shown()).toEqual(['Header', 'Wait'])

  act(() => store.set(outcome, success('done')))
  expect(shown()).toEqual(['Content'])
})

describe('in a navigator', () => {
  const goBack = jest.fn()
  const renderInNavigator = (element: ReactElement, canGoBack: boolean) => {
    const navigation = { canGoBack: () => canGoBack, goBack } as never
    render(<NavigationContext.Provider value={navigation}>{element}</NavigationContext.Provider>)
  }
  beforeEach(() => void goBack.mockClear())

  it('the header goes back, and is missing if there is no previous screen', () => {
    renderInNavigator(<ResultNavHeader title="Photos" />, false)
    expect(screen.toJSON()).toBeNull()

    renderInNavigator(<ResultNavHeader title="Photos" />, true)
    screen.getByText('Photos')
    fireEvent.press(screen.getByLabelText('Back'))
    expect(goBack).toHaveBeenCalledTimes(1)
  })

  it('a rendering error shows the ID of its report and a way out', () => {
    expectConsoleMessage('Error: broken')
    const screenWith = (
      <ScreenErrorBoundary>
        <Broken />
      </ScreenErrorBoundary>
    )
    renderInNavigator(screenWith, false)
    expect(screen.queryByLabelText('Close')).toBeNull()

    renderInNavigator(screenWith, true)
    screen.getByText(unexpected)
    screen.getByText(/^[0-9a-f]{32}$/)
    fireEvent.press(screen.getByLabelText('Close'))
    expect(goBack).toHaveBeenCalledTimes(1)
  })
})

it('the loading box is dark by default', () => {
  const fill = () => StyleSheet.flatten((screen.toJSON() as ReactTestRendererJSON).props.style)
  render(<LoadingIndicator />)
  expect(fill()).toMatchObject({ backgroundColor: BaseColors.fill.active.tertiary })
  render(<LoadingIndicator mode="light" message="Saving" />)
  expect(fill()).toMatchObject({ backgroundColor: BaseColors.fill.inactive.primary })
  screen.getByText('Saving')
})
