import { injectViewId } from '@platform/react/injectViewId'
import { Surface, useVimble } from '@vimble/packages/kelvaro'

/** Shown until the first prospects have loaded. */
export function Placeholder() {
  const { spacing } = useVimble()
  const bar = { backgroundColor: 'fill/neutral/primary', borderRadius: 'full' } as const
  return (
    <Surface
      {...injectViewId('scoutvale-results-placeholder')}
      backgroundColor="fill/neutral/secondary"
      borderRadius="large"
      borderWidth={1}
      borderColor="border/active/secondary"
      elevation="soft/down/small"
      style={{ margin: spacing('x4'), padding: spacing('x4'), gap: spacing('x3'), minHeight: 288 }}
    >
      <Surface {...bar} style={{ width: 211, height: 22 }} />
      <Surface {...bar} style={{ width: '100%', height: 22 }} />
    </Surface>
  )
}
