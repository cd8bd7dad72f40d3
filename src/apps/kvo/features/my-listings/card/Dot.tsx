import { Text } from '@vimble/packages/kelvaro'

/** Separates two facts. */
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
