import '../signedIn'
import { inKelvaro } from '@sandbox/testing/inKelvaro'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { HOME, LIST, MAIN, PROMOTE_MARKETING_MESSAGE } from '../../base/constants/screenNames'
import { NavigationService } from '../../base/navigation/NavigationService'
import { AppStore } from '../../stores/AppStore'
import { createScreenStack } from '../navigation/createScreenStack'
import type { ScreenOptions } from './mainHeaderOptions'
import { genericInfoNavigationOption, textEntryNavigationOptions } from './mainModals'
import { autoRepostConfirmNavigationOptions, autoRepostNavigationOptions } from './mainStacks'
import { PromotedListingIntroStack } from './productStacks'

const store = new AppStore()
const Blank = () => null
const openRoutes = () => NavigationService.getNavigatorRef()?.getRootState()?.routes ?? []

/** Opens a screen with these options in its own stack, above another screen. */
async function open(options: ScreenOptions, params?: object) {
  const Inner = createScreenStack({ [LIST]: { component: Blank, options } })
  const Outer = createScreenStack({ [HOME]: { component: Blank }, [MAIN]: { component: Inner } })
  const inner = { routes: [{ name: LIST, params }] }
  render(<Outer />, {
    wrapper: inKelvaro(store, {
      navigation: NavigationService.setTopLevelNavigator,
      initialState: { index: 1, routes: [{ name: HOME }, { name: MAIN, state: inner }] }
    })
  })
  await act(async () => {})
}

const listing = { products: [{ productType: 'auto-repost', autoRepostId: 7 }] }

test.each<[string, ScreenOptions, object | undefined]>([
  ['Floor area', textEntryNavigationOptions, { headerTitle: 'Floor area' }],
  ['', genericInfoNavigationOption, undefined],
  ['auto_repost.header_title_edit', autoRepostNavigationOptions, { listing }],
  ['auto_repost.header_title_schedule', autoRepostNavigationOptions, { listing: { products: [] } }],
  ['auto_repost.header_title_schedule', autoRepostConfirmNavigationOptions, undefined]
])('the header says "%s"', async (title, options, params) => {
  await open(options, params)
  expect(screen.getByRole('heading')).toHaveTextContent(title)
})

test('the right button is disabled until the screen sets its own', async () => {
  await open(textEntryNavigationOptions)
  expect(screen.getByText('common.save')).toBeDisabled()
})

test('closing the promoted listings introduction closes its stack and marks it as seen', async () => {
  await open(PromotedListingIntroStack[PROMOTE_MARKETING_MESSAGE])
  await act(async () => fireEvent.press(screen.getByTestId('test-close-button')))
  expect(store.appState.hasPromoteMarketingMessageScreenShown).toBe(true)
  expect(openRoutes()).toHaveLength(1)
})
