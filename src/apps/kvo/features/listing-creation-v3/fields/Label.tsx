import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/listing-creation'
import type { ComponentProps } from 'react'

interface LabelProps extends Pick<ComponentProps<typeof Text>, 'style' | 'typography'> {
  text: string | undefined
  dataAutomationId?: string
}

export const Label = ({ text, typography = 'label/s', style, dataAutomationId = '' }: LabelProps) => (
  <Text typography={typography} style={style} {...injectViewId(dataAutomationId)}>
    {text}
  </Text>
)
