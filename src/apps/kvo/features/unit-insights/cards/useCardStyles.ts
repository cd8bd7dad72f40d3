import { useVimble } from '@vimble/packages/kelvaro'

export function useCardStyles() {
  const { spacing } = useVimble()
  return {
    /** Style of a section that contains several cards. */
    container: { padding: spacing('x4'), gap: spacing('x4') },
    errorContainer: { flexDirection: 'row', alignItems: 'center', gap: spacing('x2'), paddingVertical: spacing('x2') }
  } as const
}
