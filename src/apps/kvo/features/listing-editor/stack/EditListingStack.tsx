import { editorOpened } from '@core/host-bridge/hostBridge'
import { confirmBeforeUnload } from '@platform/navigation/confirmBeforeUnload'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { type ParamListBase, useNavigation, useRoute } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { useEffect } from 'react'
import {
  EDIT_LISTING,
  EDIT_LISTING_DETAILS,
  EDIT_LISTING_LOCATION,
  EDIT_LISTING_MEDIA,
  EDIT_LISTING_SUMMARY,
  EMBED_VIDEO,
  EMBED_VIDEO_GUIDE,
  MANAGE_LIBRARY,
  REQUEST_REVIEW
} from '../../../base/constants/screenNames'
import { navigators } from '../../../base/navigation/navigators'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import {
  type ScreenOptions,
  slideUpHeaderOptions,
  titleFromParams
} from '../../../kit/header-options/mainHeaderOptions'
import { createScreenStack } from '../../../kit/navigation/createScreenStack'
import { useStore } from '../../../stores/StoreProvider'
import '../editorStore'
import { mediaScreens } from '../media/mediaScreens'
import { EditListingDetailsScreen } from './EditListingDetailsScreen'
import { editListingNavigationOptions } from './editListingNavigationOptions'
import { routeOf, stepOf } from './steps'
import { useConfirmDismiss } from './useConfirmDismiss'
import { useEditorSession } from './useEditorSession'

const withTitle: ScreenOptions = screen => slideUpHeaderOptions(titleFromParams(screen))

const step = { options: editListingNavigationOptions, isSingle: true }

const Stack = createScreenStack({
  [EDIT_LISTING_LOCATION]: {
    component: lazyComponent(
      async () => (await import('../location/EditListingLocationScreen')).EditListingLocationScreen
    ),
    ...step
  },
  [EDIT_LISTING_DETAILS]: { component: EditListingDetailsScreen, ...step },
  [EDIT_LISTING_MEDIA]: {
    component: lazyComponent(async () => (await import('../media/EditListingMediaScreen')).EditListingMediaScreen),
    ...step
  },
  [EDIT_LISTING_SUMMARY]: {
    component: lazyComponent(
      async () => (await import('../summary/EditListingSummaryScreen')).EditListingSummaryScreen
    ),
    ...step
  },
  [REQUEST_REVIEW]: {
    component: lazyComponent(async () => (await import('../media/RequestReviewScreen')).RequestReviewScreen),
    options: withTitle
  },
  [MANAGE_LIBRARY]: {
    component: lazyComponent(async () => (await import('../media/ManageLibraryScreen')).ManageLibraryScreen),
    options: withTitle
  },
  [EMBED_VIDEO]: {
    component: lazyComponent(async () => (await import('../media/videos/EmbedVideoScreen')).EmbedVideoScreen),
    options: withTitle
  },
  [EMBED_VIDEO_GUIDE]: {
    component: lazyComponent(
      async () => (await import('../media/videos/EmbedVideosGuideScreen')).EmbedVideosGuideScreen
    ),
    options: withTitle
  },
  ...mediaScreens
})

/** The editor for one listing, with its own stack of screens. */
export function EditListingStack() {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>()
  const { params } = useRoute<ScreenRoute<typeof EDIT_LISTING>>()
  const { editListing: editor, appState, auth } = useStore()
  const { confirm } = useConfirmDismiss()
  const session = useEditorSession(params ?? {})
  useEffect(() => editorOpened.next(), [])

  const hasUnsavedChanges = useEffectEvent(
    () => auth.isLoggedIn && !editor.session.canDiscardChanges && editor.hasUnsavedData
  )
  useEffect(() => confirmBeforeUnload(hasUnsavedChanges), [])
  // Asks for confirmation before the editor closes, even if the cause is a link, a swipe or the back button.
  const onRemove = useEffectEvent((event: { preventDefault(): void; data: { action: object } }) => {
    if (!hasUnsavedChanges()) return
    event.preventDefault()
    // Don't ask during a save, because there may be nothing to lose once it has succeeded.
    if (!appState.isLoading) confirm(() => navigation.dispatch(event.data.action as never))
  })
  useEffect(() => navigation.addListener('beforeRemove', onRemove), [navigation])

  useEffect(() => {
    navigators[EDIT_LISTING] = navigation
    return () => {
      delete navigators[EDIT_LISTING]
    }
  }, [navigation])
  const { onForceDismiss } = params ?? {}
  const close = useEffectEvent((onClosed: () => void) =>
    confirm(() => {
      navigation.goBack()
      onClosed()
    })
  )
  useEffect(() => {
    if (onForceDismiss) close(onForceDismiss)
  }, [onForceDismiss])

  if (!session) return null
  return <Stack key={String(params?.listing?.id)} initialRouteName={routeOf[stepOf(params?.route)]} />
}
