/*
 * Hosts the flow: a shared header above a stack that holds just the screen for the store's current
 * step. Pages move on by changing that step, not by navigating, and the stack then swaps its only
 * screen. Since there is no earlier screen to return to, going back from the code step is caught
 * and turned into a change of step.
 */
import { guardedScreen } from '@core/result-screens/ScreenGuard'
import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { Surface } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { type ComponentType, useEffect } from 'react'
import { ScreenName, VerificationStep } from '../../../base/constants/agentVerification'
import { MediaModalProvider } from '../../../kit/media-menu/MediaModalProvider'
import { useStore } from '../../../stores/StoreProvider'
import { LicenseVerification } from './LicenseVerification'
import { OTPVerification } from './OTPVerification'
import { VAHeader } from './VAHeader'
import { VerifiedSuccess } from './VerifiedSuccess'

const Stack = createNativeStackNavigator()

/**
 * Must be called outside of rendering, as below. Each call makes a new component type, and a new
 * type on each render would remount the page and lose its state, such as a half-typed code.
 */
const inModal = (Page: ComponentType) => () => (
  <MediaModalProvider>
    <Page />
  </MediaModalProvider>
)
const licensePage = { name: ScreenName.LicenseVerification, component: inModal(LicenseVerification) }
const pages = {
  // The flow never uses this step, so show the first page instead.
  [VerificationStep.RenVerification]: licensePage,
  [VerificationStep.LicenseVerification]: licensePage,
  [VerificationStep.OtpVerification]: { name: ScreenName.OtpVerification, component: inModal(OTPVerification) },
  [VerificationStep.Success]: { name: ScreenName.Success, component: inModal(VerifiedSuccess) }
}

const goesBack = (type: string) => type === 'GO_BACK' || type === 'POP'

/** Flow to verify an agent's licence by its number and a one-time code sent to the licence's holder. */
export const VerifiedAgentStack = observer(() => {
  const { agentVerification: verification } = useStore()
  // Belongs to the navigator around this flow, not to the Stack rendered below.
  const navigation = useNavigation()
  const { verificationStep: step } = verification
  const isCodeStep = step === VerificationStep.OtpVerification
  // Used by both the header's button and the system's back action. The error is cleared because
  // both steps show the same field of the store, and a message about the code would otherwise
  // appear under the licence number.
  const returnToLicense = () => {
    verification.setError('')
    verification.setVerificationStep(VerificationStep.LicenseVerification)
  }
  // Active only on the code step, so elsewhere going back leaves the flow as usual. Other actions,
  // such as a reset, are dispatched again to go through.
  usePreventRemove(isCodeStep, ({ data }) => {
    if (goesBack(data.action.type)) returnToLicense()
    else navigation.dispatch(data.action)
  })
  useEffect(() => {
    verification.setFormOpen(true)
    return () => {
      verification.setFormOpen(false)
      // The step is read from the store on unmount, not from the first render. Only a finished
      // flow is reset: leaving earlier keeps the licence and any code sent, so the agent can
      // resume.
      if (verification.verificationStep === VerificationStep.Success) verification.resetVerificationStates()
    }
  }, [verification])

  const hasLicenseTitle = step === VerificationStep.LicenseVerification || step === VerificationStep.Success
  return (
    <Surface backgroundColor="surface" style={{ flex: 1 }}>
      <VAHeader
        title={hasLicenseTitle ? 'agent_verification_modal.header.license' : 'agent_verification_modal.header.otp'}
        verificationStep={step}
        onBack={returnToLicense}
      />
      <Stack.Navigator screenLayout={guardedScreen} screenOptions={{ headerShown: false }}>
        <Stack.Screen key={pages[step].name} {...pages[step]} />
      </Stack.Navigator>
    </Surface>
  )
})
