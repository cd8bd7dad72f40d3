import { FooterPressGuard } from '@core/navigation/FooterPressGuard'
import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import type { ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Platform } from '../../kit/theme/Platform'

interface BottomButtonProps {
  id: string
  buttonText?: string
  buttonPress: () => void
  /** Shown below the button. */
  children?: ReactNode
}

export function BottomButton({ id, buttonText = '', buttonPress, children }: BottomButtonProps) {
  const { spacing } = useVimble()
  const { bottom } = useSafeAreaInsets()
  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderTopWidth={1}
      style={{ padding: spacing('x4'), paddingBottom: bottom || spacing('x4') }}
      onLayout={useFooterLayout()}
    >
      <Button
        {...injectViewId(`${id}-done-button`)}
        style={{ minHeight: Platform.SizeScale(48) }}
        onPress={buttonPress}
      >
        <Button.Text>{buttonText}</Button.Text>
      </Button>
      {children}
      <FooterPressGuard resetKey={buttonText} />
    </Surface>
  )
}
