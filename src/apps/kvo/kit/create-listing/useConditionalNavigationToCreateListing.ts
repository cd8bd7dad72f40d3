import { Screen } from '@feature/listing-creation/flow/Screen'
import { useNavigation } from '@react-navigation/native'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { editListingsV3 } from '../../base/addresses/pageUrls'
import { Module } from '../../base/constants/listingModules'
import {
  CREATE_LISTING_V3_POP_UP_SCREEN,
  EDIT_LISTING,
  LISTING_CREATION,
  MODAL_WEB_VIEW,
  NEW_LISTING
} from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import { useStore } from '../../stores/StoreProvider'
import { hasNewestEditor, nativeEditorFlags } from './newestEditor'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [CREATE_LISTING_V3_POP_UP_SCREEN]: object | undefined
    [NEW_LISTING]: undefined
  }
}

interface EditorOptions {
  /** ID of the listing. Without one, the agent starts a new listing. */
  id?: number
  headerTitle?: string
  /** Replaces the current screen. Only works for the web editor. */
  replaceCurrentStack?: boolean
  listingStatus?: ListingStatus
  /** Screen on which the native editor opens. Ignored for drafts. */
  step?: Screen
}

/** Returns functions that open the agent's listing editor: native, web, the older one, or a choice of editors. */
export function useConditionalNavigationToCreateListing() {
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()
  const store = useStore()
  const { appState, features } = store

  const navigateToNativeLCv3 = (id?: number, listingStatus?: ListingStatus, step: Screen = Screen.Details) => {
    const flags = nativeEditorFlags(store)
    const screen = listingStatus === ListingStatus.Draft ? Screen.Gallery : step
    navigation.navigate(LISTING_CREATION, id ? { id, screen, ...flags } : flags)
  }

  const navigateToCreateListingV3 = ({
    id,
    headerTitle = formatMessage({ id: 'edit_listings.create_header' }),
    replaceCurrentStack = false,
    listingStatus,
    step
  }: EditorOptions = {}) => {
    if (features.data['lcv3-native']) return navigateToNativeLCv3(id, listingStatus, step)
    const page = editListingsV3(appState.locale)
    if (!page) return
    const module = listingStatus === ListingStatus.Draft ? Module.Gallery : Module.UnitDetails
    const uri = `${page}${id ? `/${id}` : ''}${listingStatus ? `#${module}` : ''}`
    const params = { headerTitle, isRemoveHeader: true, pullToRefreshDisabled: true, uri }
    if (replaceCurrentStack) navigation.replace(MODAL_WEB_VIEW, params)
    else navigation.push(MODAL_WEB_VIEW, params)
  }

  const navigateToCreateListing = () => {
    if (features.isFirstLoad) navigation.navigate(NEW_LISTING)
    else if (hasNewestEditor(store)) navigateToCreateListingV3()
    else if (features.data['listing-creation-v3']) navigation.navigate(CREATE_LISTING_V3_POP_UP_SCREEN, {})
    else navigation.navigate(EDIT_LISTING, {})
  }

  return { navigateToCreateListing, navigateToCreateListingV3, navigateToNativeLCv3 }
}
