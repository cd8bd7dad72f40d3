/*
 * Lays out a scrolling screen with a sheet for its children. With `welcome`, that part takes the
 * spare height and pushes the sheet down; without it, the sheet itself grows to fill the screen.
 * The overlay stands outside the scroll view, so it stays in place while the form scrolls.
 */
import { KeyboardScrollView } from '@platform/KeyboardScrollView'
import { Surface } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Background } from '../../kit/Background'
import { Street } from './Street'

interface LoginFrameProps {
  /** Stands on the coloured ground, above the roofs. */
  welcome?: ReactNode
  children: ReactNode
  /** Lies over the screen, such as a snackbar. */
  overlay?: ReactNode
}

/** A white sheet on the brand's ground. Forms lie at its bottom, within reach of a thumb. */
export function LoginFrame({ welcome, children, overlay }: LoginFrameProps) {
  // The inset is part of the sheet's padding, so the sheet's colour continues below the content:
  // an inset of 34 gives a padding of 50.
  const { bottom } = useSafeAreaInsets()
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
        {welcome && (
          <>
            <View style={styles.welcome}>{welcome}</View>
            <Street />
          </>
        )}
        <Surface
          backgroundColor="surface"
          style={[styles.sheet, !welcome && styles.wholeSheet, { paddingBottom: bottom + 16 }]}
        >
          <View style={styles.column}>{children}</View>
        </Surface>
      </KeyboardScrollView>
      {overlay}
    </Background>
  )
}

/**
 * `content` must grow, or there would be no spare height for `welcome` or `wholeSheet` to take.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1 },
  welcome: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: 24, paddingVertical: 24, gap: 4 },
  sheet: { paddingHorizontal: 24, paddingTop: 24 },
  wholeSheet: { flexGrow: 1 },
  column: { flexGrow: 1, width: '100%', maxWidth: 440, alignSelf: 'center' }
})
