import { initializeI18n, t } from '@core/translations/i18n'
import { act, render, screen } from '@testing-library/react-native'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { runInAction } from 'mobx'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { LocaleProvider } from '../../shell/localization/LocaleProvider'
import { AppStore } from '../../stores/AppStore'
import { StoreProvider } from '../../stores/StoreProvider'
import * as localization from '../constants/localization'
import { useLocalize } from '../contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../dates/formats'
import { formatMessageOf } from './messages'

test.each([
  [{ id: 'a' }, { name: 'May' }, 'Hello May, dear {name}'],
  [{ id: 'a' }, undefined, 'Hello {name}, dear {name}'],
  [{ id: 'a' }, { name: '$& $1' }, 'Hello $& $1, dear {name}'],
  [{ id: 'missing', defaultMessage: 'Usual' }, undefined, 'Usual'],
  [{ id: 'a.b' }, undefined, 'a.b']
])('%p with %p', (descriptor, values, text) => {
  expect(formatMessageOf({ a: 'Hello {name}, dear {name}' })(descriptor as never, values)).toBe(text)
})

const mounted = jest.fn()

function Screen() {
  const { formatMessage, locale } = useLocalize()
  useEffect(mounted, [])
  return (
    <Text>
      {formatMessage({ id: 'common.cancel' })}{' '}
      {formatISODateForCurrentLocale(new Date(2027, 3, 5), 'D MMMM YYYY', locale)} {a11yLabel('close')}
    </Text>
  )
}

test('a new language changes texts, dates and speech, and keeps the screens', async () => {
  const { en } = localization.LOCALIZATION_CONFIG.messages
  jest.replaceProperty(localization.LOCALIZATION_CONFIG, 'messages', {
    en,
    th: async () => (await import('../texts/th')).th
  })
  await initializeI18n('en-MY')
  const store = new AppStore()
  const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)))
  render(
    <StoreProvider value={store}>
      <LocaleProvider>
        <Screen />
      </LocaleProvider>
    </StoreProvider>
  )
  await settle()
  screen.getByText('Cancel 5 April 2027 Close')
  expect(t('currency_sign')).toBe('S$')
  act(() =>
    runInAction(() => {
      store.appState.locale = 'th'
    })
  )
  await settle()
  screen.getByText('ยกเลิก 5 เมษายน 2027 ปิด')
  expect(mounted).toHaveBeenCalledTimes(1)
})
