import { useVimble } from '@vimble/packages/kelvaro'
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'

export function useStyles() {
  const vimble = useVimble()
  return useMemo(() => {
    const { spacing, color, borderRadius } = vimble
    return StyleSheet.create({
      screen: { flex: 1, backgroundColor: color('surface') },
      head: { gap: spacing('x6'), paddingBottom: spacing('x3') },
      filters: { gap: spacing('x2') },
      halfWidthFilter: { width: '50%', minWidth: 168 },
      list: { paddingHorizontal: spacing('x4') },
      /** Space between the months. */
      gap: { height: spacing('x6') },
      month: { gap: spacing('x2') },
      /** Aligned with the rows below, which have a chevron at the end. */
      columns: {
        flexDirection: 'row',
        alignItems: 'center',
        paddingLeft: spacing('x4'),
        paddingRight: spacing('x4') + spacing('x2') + 24
      },
      half: { flex: 1, paddingHorizontal: spacing('x2') },
      verticalDivider: { width: 1, alignSelf: 'stretch', backgroundColor: color('border/static/primary') },
      transaction: {
        backgroundColor: color('fill/neutral/primary'),
        borderRadius: borderRadius('medium'),
        overflow: 'hidden'
      },
      panel: { width: '100%', gap: spacing('x1'), backgroundColor: color('fill/neutral/secondary') },
      state: { height: 240, justifyContent: 'center' },
      more: { paddingVertical: spacing('x4') }
    })
  }, [vimble])
}
