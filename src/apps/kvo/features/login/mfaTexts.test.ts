import './loginTexts'
import { convertToMinutesSeconds, getMfaModeText, getVerifyMfaError, maskEmail, maskPhoneNumber } from './mfaTexts'

const formatMessage = ({ id }: { id: string }, values?: object) => (values ? `${id} ${JSON.stringify(values)}` : id)

test.each([
  [maskPhoneNumber, '', ''],
  [maskPhoneNumber, '6789', '6789'],
  [maskPhoneNumber, '6591110106', '****0106'],
  [maskEmail, '', ''],
  [maskEmail, 'grace@example.com', 'g****@e****.com'],
  [maskEmail, 'grace@mail.example.com', 'g****@m****.example'],
  [maskEmail, 'grace', 'g****'],
  [maskEmail, 'grace@example', 'g****@e****']
])('%p hides most of "%s"', (mask, whole, masked) => {
  expect(mask(whole)).toBe(masked)
})

test('the remaining time is shown in minutes and seconds', () => {
  expect([65, 600, 9].map(convertToMinutesSeconds)).toEqual(['1:05', '10:00', '0:09'])
})

test('a channel that is unknown or has no text is shown by its name', () => {
  expect(getMfaModeText(formatMessage, 'email')).toBe('mfa.email_text')
  expect(getMfaModeText(formatMessage, 'pigeon')).toBe('pigeon')
  expect(getMfaModeText(() => '', 'sms')).toBe('sms')
})

test.each([
  ['ACCOUNT_LOCKOUT', 3, 'mfa.error_message.ACCOUNT_LOCKOUT {"attempts":2}'],
  ['ACCOUNT_LOCKOUT', 7, 'mfa.error_message.ACCOUNT_LOCKOUT {"attempts":0}'],
  ['OTP_EXPIRED', 1, expect.stringContaining('mfa.error_message.OTP_EXPIRED')],
  ['TEAPOT', 1, expect.stringContaining('generic.server.error.title')]
])('the failure %s after %i attempts is shown as %s', (name, failedCount, text) => {
  expect(getVerifyMfaError(formatMessage, { name, failedLoginAttemptInfo: { failedCount } })).toEqual(text)
})
