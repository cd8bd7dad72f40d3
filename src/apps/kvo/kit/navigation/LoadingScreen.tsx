import { HeaderShownContext } from '@react-navigation/elements'
import { useNavigation, useRoute, useTheme } from '@react-navigation/native'
import { type ReactNode, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { TextId } from '../../base/texts/Texts'
import { MainHeader } from '../header-options/MainHeader'
import { Loader } from '../Loader'

export interface LoadingScreenProps {
  title?: TextId
  isTab?: boolean
  /** Shown instead of the spinner. */
  children?: ReactNode
}

/** Shown while a screen's code loads. Has a title and a back button, unless the navigator's header has them. */
export function LoadingScreen({ title, isTab = false, children }: LoadingScreenProps) {
  const { formatMessage } = useLocalize()
  const { headerTitle = '' } = (useRoute().params ?? {}) as { headerTitle?: string }
  const name = title ? formatMessage({ id: title }) : headerTitle
  const canGoBack = useNavigation().canGoBack() && !isTab
  const hasHeader = useContext(HeaderShownContext)
  // Set a background, because a sheet that is still loading would be transparent otherwise.
  const { background } = useTheme().colors
  return (
    <View style={[styles.screen, { backgroundColor: background }]}>
      {!hasHeader && (name || canGoBack) && (
        <MainHeader
          options={{
            title: name,
            headerLeft: canGoBack ? undefined : () => <View style={styles.margin} />
          }}
        />
      )}
      <View style={styles.content}>{children ?? <Loader size="large" />}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  margin: { width: 12 },
  content: { flex: 1, justifyContent: 'center' }
})
