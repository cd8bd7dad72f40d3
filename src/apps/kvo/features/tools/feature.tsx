import { late } from '@vimble/foundation/late'
import { COUNTRY, Countries } from '../../base/constants/build'
import { HOME, LEXMIRE, QUARLO_SCREEN, TOOLS } from '../../base/constants/screenNames'
import { knownScreens } from '../../base/navigation/knownScreens'
import type { Feature } from '../../kit/Feature'
import { IconDorvelle } from '../../kit/icons/IconDorvelle'
import type { AppStore } from '../../stores/AppStore'
import { en } from './texts/en'

type ToolsTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends ToolsTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [TOOLS]: undefined
    // The tab leads to these as soon as their features have them.
    [LEXMIRE]: object | undefined
    [QUARLO_SCREEN]: { locale?: string } | undefined
  }
}

const ToolsScreen = late(async () => (await import('./ToolsScreen')).ToolsScreen)
const QuarloHint = late(async () => (await import('./QuarloOnboardingTooltip')).QuarloHint, undefined, {
  isUnseen: true
})

/** Only one tip has room above the tabs, and that of the listings goes first. */
const isQuarloHintDue = ({ appState, listingManagementWebview }: AppStore) =>
  COUNTRY === Countries.My &&
  knownScreens.has(QUARLO_SCREEN) &&
  !appState.hasQuarloOnboardingTooltipShown &&
  !listingManagementWebview.isShowOnboardingTooltip

/** Thailand has none of the data tools: there the last tab is the agent's own. */
export const tools: Feature =
  COUNTRY === Countries.Th
    ? {}
    : {
        texts: { en },
        tabs: {
          [TOOLS]: {
            component: ToolsScreen,
            title: 'tools.title',
            options: store => {
              const hasHint = isQuarloHintDue(store)
              return {
                tabBarIcon: () => <IconDorvelle name={IconDorvelle.icons.Tools} style={{ fontSize: 24 }} />,
                // On other tabs it would lie over what can be pressed there.
                anchorView: ({ front, layout }) => hasHint && front === HOME && <QuarloHint layout={layout} />
              }
            }
          }
        },
        pageViews: { [TOOLS]: 'Tools' },
        links: { screens: { [TOOLS]: {} } }
      }
