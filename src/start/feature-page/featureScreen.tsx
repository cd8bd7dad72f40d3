import { useNavigation } from '@react-navigation/native'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { type ComponentType, createContext, type FunctionComponent, useContext } from 'react'
import type { SampleAgent } from './signInSample'

/** The parameters of the page's address. */
export type Address = Readonly<Record<string, string | undefined>>

export const sampleAgentContext = createContext<SampleAgent | null>(null)

/** Opens a screen of the page, or shows what was requested from the flavour. */
type Navigate = (route: string, params: object) => void

interface FeatureScreenProps {
  route: { params?: object }
}

/** Renders a lazily loaded screen with props that depend on the address and the signed-in agent. */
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
