import { Surface, useVimble } from '@vimble/packages/listing-creation'
import type { ReactNode } from 'react'

export function PriceInsightsCard({ children, gap = 'x3' }: { children: ReactNode; gap?: 'x3' | 'x6' }) {
  const { spacing } = useVimble()
  return (
    <Surface
      borderRadius="medium"
      borderWidth={1}
      borderColor="border/active/primary"
      style={{ padding: spacing('x4'), gap: spacing(gap) }}
    >
      {children}
    </Surface>
  )
}
