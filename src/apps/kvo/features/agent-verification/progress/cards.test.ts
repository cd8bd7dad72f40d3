import { KycStatus } from '@service/agent-verifier/KycStatus'
import { en } from '../texts/en'
import { kycStatusToCardTypeMap } from './kycStatusToCardTypeMap'

const onPress = jest.fn()
beforeEach(() => onPress.mockClear())

test('the first card says that places are limited, and is disabled when none is left', () => {
  const cardOf = (showSlotsFull: boolean) => kycStatusToCardTypeMap({ onPress, showSlotsFull }).pending.items[0]!
  const [open, full] = [cardOf(false), cardOf(true)]
  expect([open.id, open.ribbon?.text, open.button?.isDisabled]).toEqual([
    'ekyc-pending-card',
    'ekyc.ribbon.limited',
    false
  ])
  expect([full.ribbon?.text, full.button?.isDisabled]).toEqual(['ekyc.ribbon.full', true])
  full.button?.onPress()
  expect(onPress).not.toHaveBeenCalled()
  open.button?.onPress()
  expect(onPress).toHaveBeenCalledTimes(1)
})

test.each<[KycStatus, boolean, string | undefined, string | undefined]>([
  ['pending', false, 'ekyc.pending.button', undefined],
  ['kyc_in_progress', false, 'ekyc.in_progress.button', undefined],
  ['kyc_rejected', false, 'ekyc.rejected.button', undefined],
  ['verification_in_progress', true, undefined, 'agent_license.ready.button'],
  ['active', true, undefined, 'agent_license.ready.button'],
  ['removed', true, undefined, 'agent_license.ready.button'],
  ['license_expired', true, undefined, 'agent_license.ready.button'],
  ['verification_rejected', true, undefined, 'agent_license.ready.button'],
  ['verification_on_hold', true, undefined, undefined]
])('at "%s" the button for the next step is enabled', (status, isKycVerified, ekyc, license) => {
  const { items } = kycStatusToCardTypeMap({ onPress, isKycVerified })[status]
  expect(items.map(({ button }) => button?.label)).toEqual([ekyc, license])
  expect(items.map(({ button }) => button?.isDisabled ?? false)).toEqual([false, false])
  const texts = items.flatMap(({ titleInfo, description, highlight }) => [
    titleInfo,
    description,
    highlight ?? titleInfo
  ])
  for (const text of texts) expect(en).toHaveProperty([text])
})

test('the identity card is active until the identity is confirmed', () => {
  const isActive = (status: KycStatus, isKycVerified: boolean) =>
    kycStatusToCardTypeMap({ onPress, isKycVerified })[status].items[0]!.isActive
  expect([isActive('pending', false), isActive('pending', true), isActive('active', true)]).toEqual([true, false, true])
})
