import type { ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue, useSetAtom } from 'jotai'
import { type PropsWithChildren, useEffect, useLayoutEffect } from 'react'
import { StyleSheet } from 'react-native'
import { askForEntitlementsAtom, listingCreationEntitlementsAtom } from '../posting/rights/rightsAtoms'
import { type StepNavigation, stepNavigationAtom } from './goToStep'
import { Header } from './header/Header'
import { useVisits } from './header/useVisits'
import { Screen } from './Screen'
import { SaveListing } from './saving/SaveListing'
import { shownStepsAtom } from './steps'

const Stack = createNativeStackNavigator<ParamListBase>()

/** Shared by all steps, so that it isn't rendered again when the agent moves between them. */
const header = <Header />

interface OfferedProps {
  navigation: StepNavigation
  routes: readonly { name: string }[]
}

/** Lets everything in the flow navigate between its steps, even outside the stack. */
function Offered({ navigation, routes, children }: PropsWithChildren<OfferedProps>) {
  const offer = useSetAtom(stepNavigationAtom)
  useLayoutEffect(() => offer(navigation), [offer, navigation])
  useVisits(routes)
  // Subscribe here for all steps. Otherwise, each step would send another request to a slow service.
  useAtomValue(listingCreationEntitlementsAtom)
  const askForEntitlements = useSetAtom(askForEntitlementsAtom)
  const step = routes.at(-1)?.name
  useEffect(() => {
    if (step) askForEntitlements()
  }, [askForEntitlements, step])
  return children
}

/** The screens of the steps. The flavour's route may name the one to open first. */
export function StepStack() {
  const backgroundColor = useVimble().color('surface')
  return (
    <Stack.Navigator
      layout={({ navigation, state, children }) => (
        <Offered navigation={navigation} routes={state.routes}>
          {children}
        </Offered>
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
