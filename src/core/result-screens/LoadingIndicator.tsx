import { Spinner, Surface, Text, useVimble } from '@vimble/packages/core'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import type { ViewStyle } from 'react-native'

interface LoadingIndicatorProps {
  message?: string
  mode?: 'dark' | 'light'
}

const box = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing('x6'),
    gap: spacing('x2')
  })
)

/** A small box with a spinner, for an overlay or in place of loading content. */
export const LoadingIndicator = ({ message, mode = 'dark' }: LoadingIndicatorProps) => (
  <Surface
    backgroundColor={mode === 'dark' ? 'fill/active/tertiary' : 'fill/inactive/primary'}
    borderRadius="medium"
    style={box(useVimble())}
  >
    <Spinner size="default" color={mode === 'dark' ? 'light' : 'dark'} />
    {message ? (
      <Text typography="label/l" color="text/active/tertiary">
        {message}
      </Text>
    ) : null}
  </Surface>
)
