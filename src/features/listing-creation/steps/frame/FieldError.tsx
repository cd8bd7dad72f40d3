import { Text } from '@vimble/packages/listing-creation'
import type { ReactNode } from 'react'

export const FieldError = ({ children, testID }: { children: ReactNode; testID?: string | undefined }) => (
  <Text typography="caption/xs" color="text/error/primary" aria-live="polite" testID={testID}>
    {children}
  </Text>
)
