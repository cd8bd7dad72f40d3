import { Text } from '@vimble/packages/kelvaro'

/** What went wrong, told also to those who do not see it. */
export const ErrorText = ({ children, testID }: { children?: string | false; testID?: string }) =>
  children ? (
    <Text testID={testID} role="alert" aria-live="polite" typography="caption/xs" color="text/error/primary">
      {children}
    </Text>
  ) : null
