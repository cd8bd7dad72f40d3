/*
 * Runs the listing action hooks against a sandbox world and a signed-in store. The wrapper's
 * dialog and snackbar only record what they are given, so tests read the results from `dialogs`
 * and `snackbars`. Tests change the sandbox's data or plan request faults first, then call a hook,
 * because the store only sees new server data when it loads it.
 */
import { allowReports } from '@sandbox/testing/allowReports'
import '../signedIn'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { act, render, renderHook, screen } from '@testing-library/react-native'
import type { AlertDialogContent } from '../../base/contexts/useAlertDialog'
import type { SnackbarContent } from '../../base/contexts/useGlobalSnackbar'
import { en as shared } from '../../base/texts/en'
import { en as signedIn } from '../../base/texts/signedIn/en'
import type { AppStore } from '../../stores/AppStore'
import {
  usePublishListingConfirmationAlert,
  useReactivateListingConfirmationAlert,
  useRepostListingConfirmationAlert
} from './confirmations'
import { useAdProductsOptions } from './useAdProductsOptions'
import { useMultiselectLimitAlert } from './useMultiselectLimitAlert'
import { usePrimeCreditValidation } from './usePrimeCreditValidation'

const sandbox = freshSandbox()
allowReports()

const agent = () => sandbox().world.agentNamed('agent.sg@example.com')
let store: AppStore
let dialogs: AlertDialogContent[]
let snackbars: SnackbarContent[]
beforeEach(async () => {
  store = await signedInStore()
  dialogs = []
  snackbars = []
})

/**
 * The store is passed as a getter because `beforeEach` assigns it after this wrapper is built. The
 * two `show` functions likewise look up the current arrays on each call, so replacing the arrays
 * between tests works.
 */
const wrapper = inKelvaro(() => store, {
  texts: { ...shared, ...signedIn },
  dialog: { show: content => dialogs.push(content) },
  snackbar: { show: content => snackbars.push(content) }
})
/**
 * Mounts the hook anew and returns its first result. That result doesn't follow later changes, so
 * a test that expects a new value has to call `use` again.
 */
const use = <T,>(hook: () => T): T => renderHook(hook, { wrapper }).result.current

test('a repost confirmation shows the balance, and loads it if necessary', async () => {
  agent().credits.adCredit = 7
  const onConfirm = jest.fn()
  await use(useRepostListingConfirmationAlert).show({ credits: 3, onConfirm })
  expect(dialogs[0]).toMatchObject({
    description: 'Credits for this repost: 3',
    subDescription: 'Your credit balance: 7'
  })
  const [cancel, confirm] = dialogs[0]!.buttons!
  cancel!.onPress?.()
  expect(onConfirm).not.toHaveBeenCalled()
  confirm!.onPress!()
  expect(onConfirm).toHaveBeenCalledTimes(1)

  // The sandbox agent still has 7 credits, but the store's own balance is now 0, and the dialog is
  // expected to leave the balance out.
  store.balanceCredit.data = 0
  await use(useRepostListingConfirmationAlert).show({ credits: 3, onConfirm })
  expect(dialogs[1]!.subDescription).toBeUndefined()
})

test('a confirmation omits a balance that fails to load or takes too long', async () => {
  sandbox().faults.plan({ path: '/ads-products/api/v1/agent/credits', kind: '500' })
  await use(usePublishListingConfirmationAlert).show({ credits: 1, onConfirm: () => {} })
  sandbox().faults.clear()
  // The earlier fault is cleared first, so this confirmation meets only the delay, not the 500.
  sandbox().faults.plan({ path: '/ads-products/api/v1/agent/credits', kind: 'slow:60000' })
  await use(usePublishListingConfirmationAlert).show({ credits: 1, onConfirm: () => {} })
  // The slow fault still applies here, so the expected balance of 1 can only come from the
  // argument.
  await use(usePublishListingConfirmationAlert).show({ credits: 2, balance: 1, onConfirm: () => {} })
  expect(dialogs.map(({ description, subDescription }) => [description, subDescription])).toEqual([
    ['Publishing it uses 1 credit.', undefined],
    ['Publishing it uses 1 credit.', undefined],
    ['Publishing it uses 2 credits.', 'You have 1 credit.']
  ])
})

test('asks nothing if the agent has left in the meantime', async () => {
  // Not awaited yet, so that the store is cleared while `show` is still pending.
  const showing = use(useRepostListingConfirmationAlert).show({ credits: 3, onConfirm: () => {} })
  store.clearStore()
  await showing
  expect(dialogs).toEqual([])
})

test('dialogs show their amounts', () => {
  use(useReactivateListingConfirmationAlert).show({ credits: 1200, onConfirm: () => {} })
  store.listings.selected.limit = 30
  use(useMultiselectLimitAlert).show()
  expect(dialogs.map(({ description }) => description)).toEqual([
    'Reactivating it uses 1,200 credits.',
    'You can select up to 30 listings at a time.'
  ])
})

test('shows the result of a repost, or that it is unknown after a lost response', async () => {
  const { world, clock } = sandbox()
  const [one, other] = world.listingsOf(agent().id).filter(({ status }) => status === 'ACT')
  for (const listing of [one!, other!]) {
    // Puts the last posting 48 hours before the sandbox's clock. This has to happen before
    // `fetchListing`, which brings the change into the store.
    listing.lastPosted = new Date(clock.now() - 48 * 3600_000).toISOString()
  }
  await store.listings.fetchListing({ fetchNew: true })
  const { repost } = use(useAdProductsOptions)
  const press = (id: number, isRemoved = false) => {
    const listing = store.listings.getListingById(id)!
    return act(() => repost({ listing, charge: listing.charges.repost!, origin: 'test' }, isRemoved))
  }

  // Read before the repost, because `press` with `true` takes the listing out of the store's list.
  const { localizedTitle } = store.listings.getListingById(one!.id)!
  await press(one!.id, true)
  // A successful repost passes its message as a render function, so the text can only be checked
  // after rendering it.
  const { message } = snackbars[0]!
  render((message as () => React.ReactElement)())
  screen.getByText(`${localizedTitle} has been reposted`)
  expect(store.listings.data.some(({ id }) => id === one!.id)).toBe(false)

  // The repost's response is lost once, and the listing management requests fail as well, which
  // leaves the outcome unknown.
  sandbox().faults.plan({ path: '/ads-products/api/v1/listing/repost', kind: 'lost', times: 1 })
  sandbox().faults.plan({ path: '/bff/v1/listingManagement/', kind: '500' })
  await press(other!.id)
  expect(snackbars[1]).toMatchObject({ message: signedIn['payment.outcome_unknown'], duration: 8000 })
})

test.each([false, true])('a campaign needs enough of its credits; with ad credits: %s', async hasAdCredits => {
  store.features.data = { 'promoted-listing-adcredits': hasAdCredits }
  const { id } = sandbox().world.listingsOf(agent().id)[0]!
  // Each call mounts the hook again, which also runs its effect.
  const isShort = () => use(() => usePrimeCreditValidation(id)).displayInsufficientPcError
  // Price and balance haven't loaded yet, and the hook reports no shortage until it knows both.
  expect(isShort()).toBe(false)
  // The hook doesn't expose the promises of its requests, so this waits 60 ms for them. The next
  // line needs the loaded campaign configuration.
  await act(() => new Promise(resolve => setTimeout(resolve, 60)))
  const { budgetValue } = store.promotedListingService.configOf(id, hasAdCredits)!
  // Checks both sides of the limit: one credit less than the budget is too few, but exactly the
  // budget is enough.
  for (const [amount, expected] of [
    [budgetValue - 1, true],
    [budgetValue, false]
  ] as const) {
    agent().credits[hasAdCredits ? 'adCredit' : 'primeCredit'] = amount
    await act(() => store.balanceCredit.fetchCreditInfo())
    expect(isShort()).toBe(expected)
  }
})
