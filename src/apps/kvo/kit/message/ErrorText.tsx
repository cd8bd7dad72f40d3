import { Text } from '@vimble/packages/kelvaro'

/** Error message that is also announced by screen readers. */
export const ErrorText = ({ children, testID }: { children?: string | false; testID?: string }) =>
  children ? (
    <Text testID={testID} role="alert" aria-live="polite" typography="caption/xs" color="text/error/primary">
      {children}
    </Text>
  ) : null
