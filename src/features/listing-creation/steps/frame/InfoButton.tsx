import { InfoCircleTooltipOutline } from '@vimble/icons/InfoCircleTooltipOutline'
import { Icon } from '@vimble/packages/listing-creation'
import { Popover } from '@vimble/packages/listing-creation/Popover'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { useTexts } from '../../texts/useTexts'

interface InfoButtonProps {
  /** Accessibility label. */
  label: string
  text: string
  testID: string
}

/** Opens an explanation of the field next to it. */
export function InfoButton({ label, text, testID }: InfoButtonProps) {
  const t = useTexts()
  const [isOpen, setOpen] = useState(false)
  return (
    <Popover
      isVisible={isOpen}
      text={text}
      buttonText={t('got_it')}
      closeLabel={t('close')}
      onDismiss={() => setOpen(false)}
    >
      <Pressable role="button" aria-label={label} hitSlop={12} testID={testID} onPress={() => setOpen(true)}>
        <Icon icon={InfoCircleTooltipOutline} width={20} height={20} />
      </Pressable>
    </Popover>
  )
}
