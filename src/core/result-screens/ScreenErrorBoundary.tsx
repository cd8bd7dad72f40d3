import { crashReports } from '@platform/vendors/crashReports'
import { useNavigation } from '@react-navigation/native'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { CrossedSmallDeleteRemoveOutline } from '@vimble/icons/CrossedSmallDeleteRemoveOutline'
import { useVimble } from '@vimble/packages/core'
import { RoundButton } from '@vimble/packages/core/Button'
import { Copier } from '@vimble/packages/core/Copier'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { Component, type ErrorInfo, type PropsWithChildren } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { FailureColumn } from './FailureColumn'
import { failureText } from './failureText'

const close = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    alignSelf: 'flex-end',
    marginVertical: spacing('x3'),
    marginHorizontal: spacing('x4')
  })
)

function Fallback({ eventId }: { eventId: string }) {
  const navigation = useNavigation()
  const vimble = useVimble()
  return (
    <SafeAreaView style={styles.screen}>
      {navigation.canGoBack() && (
        <RoundButton small aria-label={a11yLabel('close')} style={close(vimble)} onPress={() => navigation.goBack()}>
          <CrossedSmallDeleteRemoveOutline />
        </RoundButton>
      )}
      <FailureColumn reason={failureText('unexpected')}>
        <Copier title={failureText('error')} id={eventId} />
      </FailureColumn>
    </SafeAreaView>
  )
}

interface ScreenErrorBoundaryProps extends PropsWithChildren {
  onError?: () => void
}

interface State {
  hasFailed: boolean
  /** ID of the crash report. */
  eventId: string
}

/** Catches errors that a screen throws while rendering, and shows an error message with a close button instead. */
export class ScreenErrorBoundary extends Component<ScreenErrorBoundaryProps, State> {
  override state: State = { hasFailed: false, eventId: '' }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    this.setState({ eventId: crashReports.report(error, { componentStack }) })
    this.props.onError?.()
  }

  override render() {
    const { hasFailed, eventId } = this.state
    return hasFailed ? <Fallback eventId={eventId} /> : this.props.children
  }
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
