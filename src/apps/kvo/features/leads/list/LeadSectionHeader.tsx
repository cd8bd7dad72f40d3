import { injectViewId } from '@platform/react/injectViewId'
import { Divider, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { memo } from 'react'

interface LeadSectionHeaderProps {
  title?: string
  sectionIndex: number
}

/** Section title, with a divider above all but the first. */
export const LeadSectionHeader = memo(({ title = '', sectionIndex }: LeadSectionHeaderProps) => {
  const { spacing } = useVimble()
  return (
    <Surface backgroundColor="fill/neutral/secondary">
      {sectionIndex > 0 && <Divider />}
      <Text
        {...injectViewId('leads-section-title')}
        role="heading"
        typography="caption/m"
        style={{ marginHorizontal: spacing('x4'), marginTop: spacing('x4') }}
      >
        {title}
      </Text>
    </Surface>
  )
})
