import type { ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue, useSetAtom } from 'jotai'
import { type PropsWithChildren, useEffect, useLayoutEffect } from 'react'
import { StyleSheet } from 'react-native'
import { listingCreationEntitlementsAtom, retryEntitlementsAtom } from '../posting/rights/rightsAtoms'
import { type StepNavigation, stepNavigationAtom } from './goToStep'
import { Header } from './header/Header'
import { useVisits } from './header/useVisits'
import { Screen } from './Screen'
import { SaveListing } from './saving/SaveListing'
import { shownStepsAtom } from './steps'

const Stack = createNativeStackNavigator<ParamListBase>()

/** A single header for all steps, so that it isn't rendered again when the agent moves between them. */
const header = <Header />

interface StackLayoutProps {
  navigation: StepNavigation
  routes: readonly { name: string }[]
}

/** Gives the whole editor access to the navigation between steps, even outside the stack. */
function StackLayout({ navigation, routes, children }: PropsWithChildren<StackLayoutProps>) {
  const setNavigation = useSetAtom(stepNavigationAtom)
  useLayoutEffect(() => setNavigation(navigation), [setNavigation, navigation])
  useVisits(routes)
  // Subscribe to the entitlements here, or each step would send another request to a slow service.
  useAtomValue(listingCreationEntitlementsAtom)
  const retryEntitlements = useSetAtom(retryEntitlementsAtom)
  const step = routes.at(-1)?.name
  useEffect(() => {
    if (step) retryEntitlements()
  }, [retryEntitlements, step])
  return children
}

/** Stack navigator with a screen for each step. */
export function StepStack() {
  const backgroundColor = useVimble().color('surface')
  return (
    <Stack.Navigator
      layout={({ navigation, state, children }) => (
        <StackLayout navigation={navigation} routes={state.routes}>
          {children}
        </StackLayout>
      )}
      screenOptions={{ animation: 'none', header: () => header, contentStyle: { backgroundColor } }}
    >
      {useAtomValue(shownStepsAtom).map(({ screen, component }) => (
        <Stack.Screen key={screen} name={screen} component={component} />
      ))}
      <Stack.Screen
        name={Screen.SaveListing}
        component={SaveListing}
        initialParams={{ destination: Screen.Preview }}
        options={{ presentation: 'transparentModal', headerShown: false, contentStyle: styles.dimmed }}
      />
    </Stack.Navigator>
  )
}

const styles = StyleSheet.create({ dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.6)' } })
