import { injectViewId } from '@platform/react/injectViewId'
import { RadioGroup } from '@vimble/packages/kelvaro/RadioGroup'
import type { ReactNode } from 'react'
import { BottomModalView } from '../../../kit/bottom-sheet/BottomModalView'

interface ChoiceModalProps<Code extends string> {
  title: string
  isVisible: boolean
  onClose: () => void
  options: readonly { code: Code; text: string }[]
  value: Code
  onChange: (code: Code) => void
  /** Shown below the options. */
  children?: ReactNode
}

/** Bottom sheet to select one of a few options. */
export const OptionsModal = <Code extends string>({
  title,
  isVisible,
  onClose,
  options,
  value,
  onChange,
  children
}: ChoiceModalProps<Code>) => (
  <BottomModalView title={title} isVisible={isVisible} onClosePress={onClose} onDismiss={onClose}>
    <RadioGroup value={value} onValueChange={onChange} labelFirst={false}>
      {options.map(({ code, text }) => (
        <RadioGroup.Radio
          key={code}
          {...injectViewId(`scoutvale-option-${code}`)}
          value={code}
          style={{ gap: 12, paddingVertical: 12 }}
        >
          <RadioGroup.Radio.Label>{text}</RadioGroup.Radio.Label>
        </RadioGroup.Radio>
      ))}
    </RadioGroup>
    {children}
  </BottomModalView>
)
