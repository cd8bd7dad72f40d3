import { BuildProfile } from '@platform/build/BuildProfile'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import type { AppStore } from '../AppStore'
import { getLicenseDetailsFromLicenseNumber } from './licenses'

const sandbox = freshSandbox()
let signedInStore: typeof import('@sandbox/testing/signedInStore').signedInStore
let reports: jest.SpyInstance
let store: AppStore

// Only Malaysia has the licence board. The market is fixed when the modules load.
beforeAll(() => {
  jest.resetModules()
  require('@platform/build/BuildProfile').BuildProfile.current = BuildProfile.Malaysia
  reports = require('@sandbox/testing/allowReports').allowReports()
  signedInStore = require('@sandbox/testing/signedInStore').signedInStore
})

beforeEach(async () => {
  store = await signedInStore('agent.my@example.com')
  store.features.data = { 'verified-agents-apps': true }
  reports.mockClear()
})

const agent = (name: string) => sandbox().world.agentNamed(`${name}.my@example.com`)
const sent = () => sandbox().requests.at(-1)
const waitForRequests = () => new Promise(resolve => setTimeout(resolve, 60))

/** The phone number registered with the licence, in the app's format. */
const dialled = (name: string) => agent(name).phone.replace('+', '')

/** Enters the agent's own licence, which the register confirms. */
async function lookUp(name = 'agent') {
  const { agentVerification: verification } = store
  const { licence } = agent(name)
  verification.setLicenseNumber(licence.replace('REN ', ''))
  await verification.getAgentDetailsByLicenseNumber(licence, 'Own Agency')
  return verification
}

const nothingVerified = {
  lpephDetails: null,
  isLicenseVerified: false,
  mobileNumber: '',
  maskMobileNumber: '',
  otpId: '',
  error: '',
  canSendOtp: false
}

test('an agent verifies a licence, then the phone number registered with it', async () => {
  const { agentVerification: verification } = store
  const { fullName, licence, id } = agent('agent')
  await verification.fetchAgentKyc()
  expect(sent()?.query).toEqual({ agentCountry: 'Malaysia', dorvelleId: String(id) })
  const { licenseType, licenseNumber } = verification
  expect(`${licenseType} ${licenseNumber}`).toBe(licence)

  await verification.getAgentDetailsByLicenseNumber(licence, 'Own Agency')
  expect(sent()?.body).toEqual({ agentId: String(id), agentName: fullName, agencyName: 'Own Agency' })
  expect(verification.isLicenseVerified).toBe(true)

  verification.setMobileNumber(dialled('agent'))
  const sending = verification.sendOtp()
  expect([verification.isOtpSent, verification.isLoading]).toEqual([true, true])
  await sending
  expect([verification.isOtpSent, verification.isLoading]).toEqual([false, false])
  await expect(verification.verifyOtp('000000')).rejects.toThrow('INVALID_OTP')
  expect([verification.fetchInfo.error, reports.mock.calls.length]).toEqual([new Error('INVALID_OTP'), 1])
  await expect(verification.updateAgentLicense(licenseNumber)).rejects.toMatchObject({ response: { status: 409 } })
  await verification.verifyOtp('123456')
  expect(verification.fetchInfo).toEqual({ isLoading: false, isAppealLoading: false, error: null })

  const other = agent('few').licence.replace('REN ', '')
  await expect(verification.updateAgentLicense(other)).rejects.toMatchObject({ response: { status: 409 } })
  await verification.updateAgentLicense(licenseNumber)
  expect(sent()?.body).toMatchObject({ licenseNumber, renNumber: licenseNumber, mobileNumber: dialled('agent') })

  verification.resetVerificationStates()
  expect(verification).toMatchObject({ licenseNumber: '', isLicenseVerified: false, kycData: { fullName } })
})

test('an unknown licence, or somebody else’s, verifies nobody', async () => {
  const { agentVerification: verification } = store
  await verification.getAgentDetailsByLicenseNumber(agent('few').licence)
  expect([verification.isLicenseVerified, verification.lpephDetails?.verificationStatus]).toEqual([false, 'mismatch'])
  verification.setMobileNumber(dialled('agent'))
  const requests = sandbox().requests.length
  expect([await verification.sendOtp(), sandbox().requests.length]).toEqual([null, requests])
  await expect(verification.getAgentDetailsByLicenseNumber('REN 1/../x')).rejects.toMatchObject({
    response: { status: 404 }
  })
  expect(sent()?.path).toMatch(/REN 1%2F..%2Fx$/)
})

test.each<[string, (verification: AppStore['agentVerification']) => unknown]>([
  ['other digits', verification => verification.setLicenseNumber('99999')],
  ['another type', verification => verification.setLicenseType('PEA')],
  ['another look-up', verification => void verification.getAgentDetailsByLicenseNumber('PEA1504').catch(() => null)],
  [
    'the licence on record',
    verification => {
      verification.kycData = { licenseNumber: 'PEA1504' }
      verification.autoDetectLicenseDetails()
    }
  ]
])('verified data is discarded with %s', async (_, change) => {
  const verification = await lookUp()
  verification.setMobileNumber(dialled('agent'))
  verification.setMaskMobileNumber('***')
  verification.setError('Wrong')
  await verification.sendOtp()
  expect(verification.otpId).not.toBe('')
  change(verification)
  expect(verification).toMatchObject(nothingVerified)
})

test('responses to requests from before a change of the form are ignored', async () => {
  const verification = await lookUp()
  verification.setMobileNumber(dialled('agent'))
  sandbox().faults.plan({ path: '*/otp/generate', kind: 'slow:30', times: 1 })
  const sending = verification.sendOtp()
  verification.setLicenseNumber('1')
  await sending
  expect(verification).toMatchObject({ ...nothingVerified, isOtpSent: false, isLoading: false })

  sandbox().faults.plan({ path: '*/lpeph', kind: 'slow:30', times: 1 })
  const lookingUp = lookUp()
  verification.setLicenseNumber('2')
  await lookingUp
  expect(verification).toMatchObject(nothingVerified)

  await lookUp()
  verification.setMobileNumber(dialled('agent'))
  await verification.sendOtp()
  sandbox().faults.plan({ path: '*/otp/verify', kind: 'slow:30', times: 1 })
  const verifying = verification.verifyOtp('123456')
  verification.setLicenseNumber('3')
  await verifying
  expect(verification.isOtpVerified).toBe(false)
})

test('loaded data never changes a form that is open or filled in', async () => {
  const { agentVerification: verification } = store
  verification.setFormOpen(true)
  await verification.fetchAgentKyc()
  expect(verification.licenseNumber).toBe('')
  verification.setLicenseNumber('77')
  verification.setFormOpen(false)
  await verification.fetchAgentKyc()
  expect(verification.licenseNumber).toBe('77')
})

test('the next agent appeals under their own name, even if late responses arrive', async () => {
  await store.agentVerification.fetchAgentKyc()
  sandbox().faults.plan({ path: '/agent-verifier', kind: 'slow:30', times: 1 })
  const callback = jest.fn()
  void store.agentVerification.fetchAgentKyc().then(callback)
  store.clearStore()
  expect(store.agentVerification).toMatchObject({ kycData: null, licenseNumber: '', isLoading: false })

  await store.auth.login({ username: 'few.my@example.com', password: 'Dorvelle1', grant_type: 'password' })
  await waitForRequests()
  expect([store.agentVerification.kycData, callback.mock.calls]).toEqual([null, []])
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

test('each operation reports failures in its own way', async () => {
  const { agentVerification: verification } = store
  await lookUp()
  verification.setMobileNumber(dialled('agent'))
  sandbox().faults.plan({ path: '*/otp/generate', kind: '500', times: 1 })
  expect(await verification.sendOtp()).toBeNull()
  sandbox().faults.plan({ path: '/agent-verifier', kind: '500', times: 3 })
  expect([await verification.fetchAgentKyc(), await verification.initiateKyc()]).toEqual([null, null])
  await expect(verification.addAppeal()).rejects.toMatchObject({ response: { status: 500 } })
  expect([verification.isLoading, verification.isAppealLoading, reports.mock.calls.length]).toEqual([false, false, 5])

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

test.each(['REN 12345', 'REN1234', 'E12345', 'xE1234', '12345', ''])('"%s" isn’t a licence', text =>
  expect(getLicenseDetailsFromLicenseNumber(text)).toBeNull()
)

test('a text only counts if the agent’s data contains no licence', () => {
  const { agentVerification: verification } = store
  verification.kycData = { licenseNumber: '' }
  verification.autoDetectLicenseDetails('PEA1234')
  expect(verification.licenseNumber).toBe('')
  verification.kycData = {}
  verification.autoDetectLicenseDetails('PEA1234')
  expect([verification.licenseType, verification.licenseNumber]).toEqual(['PEA', '1234'])
})
