import { NavigationContext, NavigationProvider, NavigationRouteContext } from '@react-navigation/native'
import {
  type ComponentType,
  createElement,
  Fragment,
  type ReactNode,
  useContext,
  useEffect,
  useRef,
  useState
} from 'react'
import { type Container, type GatewayOperations, gatewayContext, useGateway } from './gatewayContext'

function createGateway(): GatewayOperations {
  const destinations = new Map<string, Map<string, ReactNode>>()
  const containers = new Map<string, Container>()
  let count = 0

  const entriesOf = (name: string) => {
    const entries = destinations.get(name) ?? new Map<string, ReactNode>()
    destinations.set(name, entries)
    return entries
  }
  const renderDestination = (name: string) =>
    containers.get(name)?.(
      [...entriesOf(name)].flatMap(([id, children]) =>
        children ? [createElement(Fragment, { key: id }, children)] : []
      )
    )

  const setChild = (name: string, id: string, children: ReactNode) => {
    if (!entriesOf(name).has(id)) return
    entriesOf(name).set(id, children)
    renderDestination(name)
  }
  return {
    register(name) {
      count += 1
      const id = `${name}-${count}`
      entriesOf(name).set(id, null)
      return id
    },
    addChild: setChild,
    clearChild: (name, id) => setChild(name, id, null),
    unregister(name, id) {
      entriesOf(name).delete(id)
      renderDestination(name)
    },
    addContainer(name, container) {
      containers.set(name, container)
      renderDestination(name)
    },
    removeContainer: name => void containers.delete(name)
  }
}

/** Provider for portals: each `Gateway` inside renders its children in a `GatewayDestination`. */
export function GatewayProvider({ children }: { children?: ReactNode }) {
  const [operations] = useState(createGateway)
  return <gatewayContext.Provider value={operations}>{children}</gatewayContext.Provider>
}

interface GatewayProps {
  /** `name` of the `GatewayDestination` that renders the children. */
  into: string
  children?: ReactNode
}

/** Renders its children in the destination instead of in place. */
export function Gateway({ into, children }: GatewayProps) {
  const { register, addChild, unregister } = useGateway()
  const id = useRef('')
  // The destination is outside the screen, so pass the screen's navigation along.
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the next effect passes the children on
  useEffect(() => {
    id.current = register(into, children)
    return () => unregister(into, id.current)
  }, [into, register, unregister])
  useEffect(
    () =>
      addChild(
        into,
        id.current,
        navigation && route ? (
          <NavigationProvider navigation={navigation} route={route}>
            {children}
          </NavigationProvider>
        ) : (
          children
        )
      ),
    [into, addChild, children, navigation, route]
  )
  return null
}

interface GatewayDestinationProps {
  name: string
  /** Component that wraps the children sent to this destination. */
  component: ComponentType<{ children: ReactNode }>
}

export function GatewayDestination({ name, component: Frame }: GatewayDestinationProps) {
  const { addContainer, removeContainer } = useGateway()
  const [children, setChildren] = useState<ReactNode[]>([])
  useEffect(() => {
    addContainer(name, setChildren)
    return () => removeContainer(name)
  }, [name, addContainer, removeContainer])
  return children.length > 0 ? <Frame>{children}</Frame> : null
}
