import { useNavigation, useRoute } from '@react-navigation/native'
import { usesOf } from '@sandbox/listings/credits'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { renderInSembrio } from '@sandbox/testing/renderInSembrio'
import { act, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { AppState } from 'react-native'
import { referenceData } from '../../../base/codes/referenceData'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { addTexts } from '../../../base/texts/translate'
import { useListings } from '../list/useListings'
import { texts } from '../texts'
import { type BulkActions, useBulkActions } from './useBulkActions'

const { bulkOperationType, statusCodes } = referenceData
const sandbox = freshSandbox()
addTexts(texts)

let bulk: BulkActions
let ids: string[]

function Listings() {
  const { listings } = useListings({ statusCode: statusCodes.online }, 'online')
  ids = listings?.map(({ id }) => id) ?? []
  bulk = useBulkActions({ listings, statusCode: statusCodes.online, onExpired: jest.fn() })
  return null
}

function Confirmation() {
  const { confirmAction } = useRoute<ScreenRoute<'Confirmation'>>().params.params
  const { goBack } = useNavigation()
  useEffect(() => {
    goBack()
    confirmAction({ gaCreditsObj: {} })
  }, [goBack, confirmAction])
  return null
}

test('an action that was reported as done runs again when it is repeated', async () => {
  const permissions = { listing: { canBulkExtend: true } }
  const { agent } = await renderInSembrio(sandbox(), { screens: { Listings, Confirmation }, user: { permissions } })
  const countPaid = () => usesOf(sandbox().world, agent).filter(({ activity }) => activity === 'extend').length
  await waitFor(() => expect(ids.length).toBeGreaterThan(0))
  for (const count of [1, 2]) {
    act(() => bulk.onSelectBulkAction(bulk.options.find(({ code }) => code === bulkOperationType.extend)!))
    act(() => bulk.onPressItem(ids[0]!))
    act(() => bulk.bulkAction())
    await waitFor(() => expect(bulk.bulkActionSuccessDialog.show).toBe(true))
    expect(countPaid()).toBe(count)
    act(() => bulk.closeSuccessDialog())
  }
})

test('credits bought outside the app show when the agent returns', async () => {
  const listen = jest.mocked(AppState.addEventListener).mockClear()
  const permissions = { listing: { canBulkExtend: true } }
  const { agent } = await renderInSembrio(sandbox(), { screens: { Listings, Confirmation }, user: { permissions } })
  await waitFor(() => expect(ids.length).toBeGreaterThan(0))
  act(() => bulk.onSelectBulkAction(bulk.options.find(({ code }) => code === bulkOperationType.extend)!))
  await waitFor(() => expect(bulk.balance).toEqual(expect.any(Number)))
  const before = bulk.balance!

  agent.credits.listingCredit += 10
  act(() => {
    for (const state of ['background', 'active'] as const) for (const [, notify] of listen.mock.calls) notify(state)
  })
  await waitFor(() => expect(bulk.balance).toBe(before + 10))
})
