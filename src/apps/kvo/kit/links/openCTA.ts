import {
  AGENT_RATING_REVIEW,
  EDIT_LISTING,
  HOME,
  INSIGHTS,
  LEADS,
  LIST,
  LISTING_CREATION,
  WEB
} from '../../base/constants/screenNames'
import { knownScreens } from '../../base/navigation/knownScreens'
import root from '../../stores/AppStore'
import { hasNativeEditor, nativeEditorFlags } from '../create-listing/newestEditor'
import { Platform } from '../theme/Platform'
import { openScreenByName } from './openURL'
import { parseQuery, queryOf } from './parseQuery'

/** Screens that open instead of a web page, by a part of the page's URL. */
const screens = [
  ['/dashboard', HOME],
  ['/listing?', LIST],
  ['/insights', INSIGHTS],
  ['/create-listing', EDIT_LISTING],
  ['/leadmanagement', LEADS],
  ['/agentratings', AGENT_RATING_REVIEW]
] as const

function screenOf(uri: string) {
  const screen = screens.find(([part]) => uri.includes(part))?.[1]
  return screen === EDIT_LISTING && hasNativeEditor(root) ? LISTING_CREATION : screen
}

/** Whether this build has the screen that the link opens. */
export const canOpenLink = (uri?: string | null): uri is string => !!uri && knownScreens.has(screenOf(uri) ?? WEB)

const isBilling = (uri: string) => uri.includes('/v2/billing') || uri.includes('convert-ad-credits')

const billingOptions = {
  isRemoveHeader: true,
  useToolbar: false,
  useSafe: true,
  safeAreaBackgroundColor: 'white',
  statusBarColor: 'dark-content'
}

const toolbarOptions = (headerTitle: string, interceptUrl: unknown) => ({
  headerTitle,
  useSafe: true,
  useToolbar: true,
  iconStyle: { marginRight: Platform.SizeScale(16), fontSize: Platform.SizeScale(17) },
  isRemoveHeader: true,
  interceptUrl
})

/** Opens a link from one of the app's own services. */
export function openCTA(uri?: string, headerTitle?: string, params: object = {}, interceptUrl?: unknown): void {
  if (!uri) return
  const screen = screenOf(uri)
  if (screen === LIST) {
    const queryInitTime = Math.floor(Date.now() / 1000)
    openScreenByName(LIST, { ...params, queryParams: { ...parseQuery(queryOf(uri)), queryInitTime } })
  } else if (screen === LISTING_CREATION) openScreenByName(screen, nativeEditorFlags(root))
  else if (screen) openScreenByName(screen, params)
  else if (isBilling(uri)) openScreenByName(WEB, { uri, ...billingOptions })
  else openScreenByName(WEB, { uri, ...params, ...(headerTitle && toolbarOptions(headerTitle, interceptUrl)) })
}
