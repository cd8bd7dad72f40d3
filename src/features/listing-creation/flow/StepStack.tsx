import type { ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useVimble } from '@vimble/packages/listing-creation'
import { useAtomValue, useSetAtom } from 'jotai'
import { type PropsWithChildren, useLayoutEffect } from 'react'
import { type StepNavigation, stepNavigationAtom } from './goToStep'
import { shownStepsAtom } from './steps'

const Stack = createNativeStackNavigator<ParamListBase>()

/** Lets everything in the flow move between its steps, also what stands outside the stack. */
function Offered({ navigation, children }: PropsWithChildren<{ navigation: StepNavigation }>) {
  const offer = useSetAtom(stepNavigationAtom)
  useLayoutEffect(() => offer(navigation), [offer, navigation])
  return children
}

/** The screens of the steps. The flavour's route may name the one to open first. */
export function StepStack() {
  const backgroundColor = useVimble().color('surface')
  return (
    <Stack.Navigator
      layout={({ navigation, children }) => <Offered navigation={navigation}>{children}</Offered>}
      screenOptions={{ animation: 'none', headerShown: false, contentStyle: { backgroundColor } }}
    >
      {useAtomValue(shownStepsAtom).map(({ screen, component }) => (
        <Stack.Screen key={screen} name={screen} component={component} />
      ))}
    </Stack.Navigator>
  )
}
