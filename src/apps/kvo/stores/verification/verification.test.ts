import { BuildProfile } from '@platform/BuildProfile'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import type { AppStore } from '../AppStore'
import { getLicenseDetailsFromLicenseNumber } from './licenses'

const sandbox = freshSandbox()
let signedInStore: typeof import('@sandbox/testing/signedInStore').signedInStore
let reports: jest.SpyInstance
let store: AppStore

// Of the three countries, only Malaysia has the licence board. The market is settled when the modules load.
beforeAll(() => {
  jest.resetModules()
  require('@platform/BuildProfile').BuildProfile.current = BuildProfile.Malaysia
  reports = jest.spyOn(require('@platform/crashReports').crashReports, 'report').mockReturnValue('')
  signedInStore = require('@sandbox/testing/signedInStore').signedInStore
})

beforeEach(async () => {
  store = await signedInStore('agent.my@example.com')
  store.features.data = { 'verified-agents-apps': true }
  reports.mockClear()
})

const agent = (name: string) => sandbox().world.agentNamed(`${name}.my@example.com`)
const sent = () => sandbox().requests.at(-1)
const settled = () => new Promise(resolve => setTimeout(resolve, 60))

test('an agent proves a licence, then the number that is registered with it', async () => {
  const { agentVerification: verification } = store
  const { fullName, licence, phone, id } = agent('agent')
  await verification.fetchAgentKyc()
  expect(sent()?.query).toEqual({ agentCountry: 'Malaysia', dorvelleId: String(id) })
  const { licenseType, licenseNumber } = verification
  expect(`${licenseType} ${licenseNumber}`).toBe(licence)

  await verification.getAgentDetailsByLicenseNumber(licence, 'Own Agency')
  expect(sent()?.body).toEqual({ agentId: String(id), agentName: fullName, agencyName: 'Own Agency' })
  expect([verification.isLicenseVerified, verification.lpephDetails?.salesperson_phone]).toEqual([true, phone])

  verification.setMobileNumber(phone.replace('+', ''))
  const sending = verification.sendOtp()
  expect([verification.isOtpSent, verification.isLoading]).toEqual([true, true])
  await sending
  expect([verification.isOtpSent, verification.isLoading]).toEqual([false, false])
  await expect(verification.verifyOtp('000000')).rejects.toThrow('INVALID_OTP')
  expect([verification.fetchInfo.error, reports.mock.calls.length]).toEqual([new Error('INVALID_OTP'), 1])
  await verification.verifyOtp('123456')
  expect(verification.fetchInfo).toEqual({ isLoading: false, isAppealLoading: false, error: null })

  await verification.updateAgentLicense(licence)
  expect(sent()?.body).toMatchObject({ licenseNumber: licence, renNumber: licence, mobileNumber: expect.any(String) })

  verification.resetVerificationStates()
  expect(verification).toMatchObject({ licenseNumber: '', isLicenseVerified: false, kycData: { fullName } })
})

test('a licence that is unknown or somebody else’s verifies nobody', async () => {
  const { agentVerification: verification } = store
  await verification.getAgentDetailsByLicenseNumber(agent('few').licence)
  expect([verification.isLicenseVerified, verification.lpephDetails?.verificationStatus]).toEqual([false, 'mismatch'])
  await expect(verification.getAgentDetailsByLicenseNumber('REN 1/../x')).rejects.toMatchObject({
    response: { status: 404 }
  })
  expect(sent()?.path).toMatch(/REN 1%2F..%2Fx$/)
})

test('the next agent appeals under their own name, whatever arrives late for the last one', async () => {
  await store.agentVerification.fetchAgentKyc()
  sandbox().faults.plan({ path: '/agent-verifier', kind: 'slow:30', times: 1 })
  const told = jest.fn()
  void store.agentVerification.fetchAgentKyc().then(told)
  store.clearStore()
  expect(store.agentVerification).toMatchObject({ kycData: null, licenseNumber: '', isLoading: false })

  await store.auth.login({ username: 'few.my@example.com', password: 'Dorvelle1', grant_type: 'password' })
  await settled()
  expect([store.agentVerification.kycData, told.mock.calls]).toEqual([null, []])
  store.agentVerification.setLicenseNumber('1234')
  store.agentVerification.setLicenseType('PEA')
  const appealing = store.agentVerification.addAppeal()
  expect(store.agentVerification.isAppealLoading).toBe(true)
  await appealing
  expect(sent()?.body).toMatchObject({ fullName: agent('few').fullName, licenseType: 'PEA', licenseNumber: 'PEA1234' })
  expect([store.agentVerification.isAppealLoading, store.agentVerification.appealResponse]).toEqual([
    false,
    { data: { status: 'pending' } }
  ])
})

test('what fails is told in the way of each operation', async () => {
  const { agentVerification: verification } = store
  // Nobody has entered a number.
  expect(await verification.sendOtp()).toBeNull()
  expect(verification.fetchInfo.error).toEqual(new Error('The recipient is missing'))
  sandbox().faults.plan({ path: '/agent-verifier', kind: '500', times: 3 })
  expect([await verification.fetchAgentKyc(), await verification.initiateKyc()]).toEqual([null, null])
  await expect(verification.addAppeal()).rejects.toMatchObject({ response: { status: 500 } })
  expect([verification.isLoading, verification.isAppealLoading, reports.mock.calls.length]).toEqual([false, false, 4])

  store.features.data = {}
  const requests = sandbox().requests.length
  expect([await verification.fetchAgentKyc(), sandbox().requests.length]).toEqual([null, requests])
})

test.each([
  ['REN12345', 'REN', '12345'],
  ['PEA1234', 'PEA', '1234'],
  ['E1234', 'E', '1234']
])('%s is a licence', (text, licenseType, licenseNumber) =>
  expect(getLicenseDetailsFromLicenseNumber(text)).toEqual({ licenseType, licenseNumber })
)

test.each(['REN 12345', 'REN1234', 'E12345', 'xE1234', '12345', ''])('"%s" is none', text =>
  expect(getLicenseDetailsFromLicenseNumber(text)).toBeNull()
)

test('a text counts only where the agent’s record names no licence', () => {
  const { agentVerification: verification } = store
  verification.kycData = { licenseNumber: '' }
  verification.autoDetectLicenseDetails('PEA1234')
  expect(verification.licenseNumber).toBe('')
  verification.kycData = {}
  verification.autoDetectLicenseDetails('PEA1234')
  expect([verification.licenseType, verification.licenseNumber]).toEqual(['PEA', '1234'])
})
