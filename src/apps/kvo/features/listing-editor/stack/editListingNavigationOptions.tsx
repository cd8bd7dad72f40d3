import { risingOptions, type ScreenOptions } from '../../../kit/header-options/mainHeaderOptions'
import { CloseButton } from './CloseButton'
import { HeaderTitle } from './HeaderTitle'

/** The header of the steps. It follows the store while the screen is open. */
export const editListingNavigationOptions: ScreenOptions = () => ({
  ...risingOptions(),
  headerLeft: () => <CloseButton />,
  headerTitle: () => <HeaderTitle />
})
