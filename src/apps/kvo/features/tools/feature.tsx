import { lazyComponent } from '@vimble/foundation/lazyComponent'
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
    // The tab links to these screens if their features are part of the build.
    [LEXMIRE]: object | undefined
    [QUARLO_SCREEN]: { locale?: string } | undefined
  }
}

const ToolsScreen = lazyComponent(async () => (await import('./ToolsScreen')).ToolsScreen)
const QuarloHint = lazyComponent(async () => (await import('./QuarloOnboardingTooltip')).QuarloHint, undefined, {
  isUnseen: true
})

/**
 * Returns whether to show the tooltip about Quarlo. Only one tooltip fits above the tabs, and the one about the
 * listings takes precedence.
 */
const isQuarloHintDue = ({ appState, listingManagementWebview }: AppStore) =>
  COUNTRY === Countries.My &&
  knownScreens.has(QUARLO_SCREEN) &&
  !appState.hasQuarloOnboardingTooltipShown &&
  !listingManagementWebview.isShowOnboardingTooltip

/** Thailand has no data tools. Its last tab is the agent's account instead. */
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
                // Only show the tooltip on the home tab: on others, it would cover their buttons.
                anchorView: ({ selectedTab, layout }) =>
                  hasHint && selectedTab === HOME && <QuarloHint layout={layout} />
              }
            }
          }
        },
        pageViews: { [TOOLS]: 'Tools' },
        links: { screens: { [TOOLS]: {} } }
      }
