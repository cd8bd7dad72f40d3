import { Text } from '@vimble/packages/kelvaro'

/** Dot that separates two details on the same line. */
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
