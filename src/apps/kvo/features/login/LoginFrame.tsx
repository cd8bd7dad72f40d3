import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { useLowerEdge } from '@vimble/front/bottomElements'
import { Surface } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '../../kit/Background'
import { NightSkyline } from '../../kit/images/NightSkyline'
import { Street } from '../../kit/images/Street'

interface LoginFrameProps {
  /** Shown on the illustration of the skyline, above the form. */
  welcome?: ReactNode
  children: ReactNode
  /** Shown on top of the screen's content, for example a snackbar. */
  overlay?: ReactNode
}

/**
 * Layout of the sign-in screens: a white sheet on the brand's background, with the form at the bottom, within reach of
 * the thumb.
 */
export function LoginFrame({ welcome, children, overlay }: LoginFrameProps) {
  const { bottom } = useSafeAreaInsets()
  // Leaves room for the offline notice, so that it doesn't cover the last button.
  const bottomPadding = Math.max(bottom + 16, useLowerEdge('notice') + 8)
  // When a browser shrinks the window for its keyboard, the form needs all the space.
  const hasRoom = useWindowDimensions().height > 500
  const isWelcome = !!welcome && hasRoom
  return (
    <Background isTransparentHeader>
      <KeyboardScrollView
        style={styles.screen}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        bottomOffset={88}
        bounces={false}
        showsVerticalScrollIndicator={false}
      >
        {isWelcome && (
          <>
            <View style={styles.welcome}>
              <NightSkyline />
              <View style={styles.column}>{welcome}</View>
            </View>
            <Street />
          </>
        )}
        <Surface
          backgroundColor="surface"
          style={[styles.sheet, !isWelcome && styles.wholeSheet, { paddingBottom: bottomPadding }]}
        >
          <View style={[styles.column, styles.form]}>{children}</View>
        </Surface>
      </KeyboardScrollView>
      {overlay}
    </Background>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1 },
  welcome: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: 24, paddingVertical: 16 },
  sheet: { paddingHorizontal: 24, paddingTop: 20 },
  wholeSheet: { flexGrow: 1 },
  column: { width: '100%', maxWidth: 440, alignSelf: 'center', gap: 4 },
  form: { flexGrow: 1, gap: 0 }
})
