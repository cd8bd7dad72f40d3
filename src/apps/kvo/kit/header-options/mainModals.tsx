import { HeaderRightButton } from '../header/HeaderRightButton'
import { type ScreenOptions, slideUpHeaderOptions, titleFromParams, webPageOptions } from './mainHeaderOptions'

// Header options of the modal screens that open on top of the main tabs.

/** Disabled header button, shown until the screen sets its own. */
const placeholder = (title: string) => ({ headerRight: () => <HeaderRightButton title={title} disabled /> })

export const reportNavigationOptions: ScreenOptions = ({ formatMessage }) =>
  slideUpHeaderOptions(formatMessage({ id: 'promote_listing.active.campaign.title' }), {
    id: 'close-past-campaign-report'
  })

export const genericInfoNavigationOption: ScreenOptions = screen => ({
  ...slideUpHeaderOptions(titleFromParams(screen)),
  gestureEnabled: false
})

export const lmpFiltersNavigationOptions: ScreenOptions = ({ formatMessage }) => ({
  ...slideUpHeaderOptions(formatMessage({ id: 'filter.bar.title' })),
  ...placeholder(formatMessage({ id: 'filter.bar.btn.reset' }))
})

export const dropdownNavigationOptions: ScreenOptions = screen => slideUpHeaderOptions(titleFromParams(screen))

export const changeLanguageNavigationOptions: ScreenOptions = ({ formatMessage }) =>
  slideUpHeaderOptions(formatMessage({ id: 'login.change_language' }))

export const textEntryNavigationOptions: ScreenOptions = screen => ({
  ...slideUpHeaderOptions(titleFromParams(screen)),
  ...placeholder(screen.route.params?.headerRightButtonTitle ?? screen.formatMessage({ id: 'common.save' }))
})

export const webviewNavigationOption: ScreenOptions = () => ({
  ...webPageOptions,
  animation: 'slide_from_bottom',
  presentation: 'card'
})

export const leadsDetailInfoNavigationOption: ScreenOptions = screen => ({
  ...slideUpHeaderOptions(titleFromParams(screen)),
  gestureEnabled: false
})

export const arrDetailNavigationOption: ScreenOptions = ({ formatMessage }) =>
  slideUpHeaderOptions(formatMessage({ id: 'agent_rating_review.detail.title' }))
