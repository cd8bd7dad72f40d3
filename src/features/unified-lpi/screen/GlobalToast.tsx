import { useSnackbarPosition } from '@vimble/front/useSnackbarPosition'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/insights'
import { useAtom } from 'jotai'
import { useEffect } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { toastAtom } from './toastAtom'

const TOAST_WIDTH = 328
const margin = 10
const visibilityTime = 4000

/** Shows the latest toast, which disappears by itself. */
export function GlobalToast() {
  const [toast, setToast] = useAtom(toastAtom)
  const { width } = useWindowDimensions()
  const usual = useSafeAreaInsets().bottom + margin
  const { bottom, measure } = useSnackbarPosition({ isShown: !!toast, usual, texts: [toast?.text] })
  const radius = useVimble().toastBorderRadius()

  useEffect(() => {
    if (!toast) return
    const timer = setTimeout(() => setToast(null), visibilityTime)
    return () => clearTimeout(timer)
  }, [toast, setToast])

  return (
    <View aria-live="polite" style={[styles.place, { bottom }]} onLayout={measure}>
      {toast && (
        <Surface
          backgroundColor="fill/active/tertiary"
          elevation="soft/down/medium"
          borderRadius={radius}
          testID="vimble-toast"
          style={[styles.toast, { minWidth: Math.min(TOAST_WIDTH, width - 2 * margin), maxWidth: width - 2 * margin }]}
        >
          {toast.type === 'success' && (
            <Icon
              icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline}
              width={20}
              height={20}
              color="icon/brand/green"
            />
          )}
          <Text typography="body/s" color="text/active/tertiary" numberOfLines={2} style={styles.text}>
            {toast.text}
          </Text>
        </Surface>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, zIndex: 3, alignItems: 'center', pointerEvents: 'none' },
  toast: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  text: { flexShrink: 1 }
})
