import { useSnackbarPosition } from '@vimble/front/useSnackbarPosition'
import { useAtomValue, useSetAtom } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { ToastItem } from './ToastItem'
import { displayedToastAtom, isTransitioningAtom, transitionCompleteAtom } from './toastAtoms'

export function ToastContainer() {
  const toast = useAtomValue(displayedToastAtom)
  const isTransitioning = useAtomValue(isTransitioningAtom)
  const complete = useSetAtom(transitionCompleteAtom)
  const { bottom, measure } = useSnackbarPosition({
    isShown: !!toast,
    usual: 30,
    texts: [toast?.title, toast?.message]
  })
  return (
    <View aria-live="polite" style={[styles.container, { bottom }]} onLayout={measure}>
      {toast && (
        <ToastItem
          key={toast.id}
          toast={toast}
          shouldDismiss={isTransitioning}
          onDismissComplete={isTransitioning ? complete : undefined}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { position: 'absolute', left: 16, right: 16, zIndex: 99999, pointerEvents: 'box-none' }
})
