import { type ScreenOptions, slideUpHeaderOptions } from '../../../kit/header-options/mainHeaderOptions'
import { CloseButton } from './CloseButton'
import { EditListingHeader } from './EditListingHeader'
import { HeaderActions } from './HeaderActions'
import { HeaderTitle } from './HeaderTitle'
import { stepOf } from './steps'

/** The header of the editor's steps. It updates when the store changes. */
export const editListingNavigationOptions: ScreenOptions = ({ route }) => ({
  ...slideUpHeaderOptions(),
  header: props => <EditListingHeader {...props} />,
  headerLeft: () => <CloseButton />,
  headerTitle: () => <HeaderTitle />,
  headerRight: () => <HeaderActions step={stepOf(route.name)} />
})
