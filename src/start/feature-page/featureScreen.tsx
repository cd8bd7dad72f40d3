import { useNavigation } from '@react-navigation/native'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { type ComponentType, createContext, type FunctionComponent, useContext } from 'react'
import type { SampleAgent } from './signInSample'

/** Query parameters of the page's URL. */
export type Address = Readonly<Record<string, string | undefined>>

export const sampleAgentContext = createContext<SampleAgent | null>(null)

/** Opens a screen of the page. For a screen of the Kelvaro or Sembrio app, only shows which one was requested. */
type Navigate = (route: string, params: object) => void

interface FeatureScreenProps {
  route: { params?: object }
}

/** Renders a lazily loaded screen. Its props depend on the URL's parameters and the signed-in agent. */
export function featureScreen<P extends object>(
  fetchScreen: () => Promise<ComponentType<P>>,
  ...[propsOf]: object extends P
    ? [propsOf?: (address: Address, agent: SampleAgent, navigate: Navigate) => P]
    : [propsOf: (address: Address, agent: SampleAgent, navigate: Navigate) => P]
): FunctionComponent<FeatureScreenProps> {
  const Late = lazyComponent(fetchScreen)
  // biome-ignore lint/correctness/noComponentHookFactories: called once, when the table loads
  return function FeatureScreen({ route }) {
    const agent = useContext(sampleAgentContext)!
    const { navigate } = useNavigation<{ navigate: Navigate }>()
    return <Late {...((propsOf?.({ ...route.params }, agent, navigate) ?? {}) as P)} />
  }
}
