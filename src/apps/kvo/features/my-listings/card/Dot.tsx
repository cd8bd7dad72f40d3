import { Text } from '@vimble/packages/kelvaro'

/** Separator between two facts. */
export const Dot = () => (
  <Text typography="body/xs" color="text/neutral/primary">
    {' • '}
  </Text>
)

export const CustomDot = () => (
  <Text typography="body/xs" color="text/active/primary">
    {' • '}
  </Text>
)
