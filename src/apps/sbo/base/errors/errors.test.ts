import { Platform } from 'react-native'
import { dialogs } from '../dialogs/showAlert'
import type { ClientError } from '../graphql/ClientError'
import { init } from '../texts/init'
import { translate } from '../texts/translate'
import { ApolloHelper } from './ApolloHelper'
import { consolidateError } from './errorMessage'
import { VerifyAccountExpired } from './VerifyAccountExpired'

const { handleError, getErrorMessage } = ApolloHelper
const refusal = (statusCode: number, ...errors: string[]) => ({ message: 'Refused', statusCode, errors })
const general = () => translate('error_reason_general')

beforeAll(() => {
  // In browsers, `dialogs` contains the open alerts.
  jest.replaceProperty(Platform, 'OS', 'web')
  return init()
})
beforeEach(() => dialogs.next([]))

test('each code has its own line, even an unknown one', () => {
  expect(consolidateError(400, ['INSUFFICIENT_CREDIT', 'NEW'])).toEqual({
    errorTitle: '\n',
    errorMessage: `${translate('error_insufficient_credit')}\n${general()}`
  })
  expect(consolidateError(0, ['NEW'])).toEqual({ errorTitle: '', errorMessage: '' })
})

test.each<[string, ClientError, () => string]>([
  ['a code', { graphQLErrors: [refusal(400, 'INVALID_QUOTE')] }, () => translate('error_invalid_quote')],
  ['no code', { graphQLErrors: [refusal(400)] }, general],
  ['a status and no code', { graphQLErrors: [refusal(503)] }, () => translate('error_service_unavailable')],
  ['only a message', { graphQLErrors: [{ message: 'Own words' }] }, general],
  ['a status', { networkError: { message: '', statusCode: 503 } }, () => translate('error_service_unavailable')],
  ['a lost connection', { networkError: { message: 'Failed to fetch' } }, general]
])('an error with %s reads the same in an alert and on the screen', (_, error, message) => {
  const dismissed = jest.fn()
  handleError(error, dismissed)
  expect(getErrorMessage(error)).toBe(message())
  const [dialog] = dialogs.value
  expect(dialog).toMatchObject({ title: translate('error_title_sorry'), message: message() })
  dialog!.buttons![0]!.onPress!()
  expect(dismissed).toHaveBeenCalledTimes(1)
})

test('alerts show the first error, screens show all; errors in the app itself are not shown', () => {
  const error = { graphQLErrors: [refusal(400, 'INVALID_QUOTE'), { message: 'Two' }, { message: 'Three' }] }
  handleError(error)
  const dismissed = jest.fn()
  handleError(new TypeError('undefined is not a function'), dismissed)
  expect(dismissed).toHaveBeenCalledTimes(1)
  expect(dialogs.value.map(({ message }) => message)).toEqual([translate('error_invalid_quote')])
  expect(getErrorMessage(error)).toBe(`${translate('error_invalid_quote')}\n${general()}`)
})

test('only the first code of the first error can mean an expired subscription', () => {
  const expired = refusal(403, 'EXPIRY_CUSTOMER', 'OTHER')
  expect(VerifyAccountExpired({ graphQLErrors: [expired] })).toBe(true)
  for (const error of [undefined, { graphQLErrors: [refusal(400), expired] }, { graphQLErrors: [{ message: '' }] }]) {
    expect(VerifyAccountExpired(error)).toBe(false)
  }
})
