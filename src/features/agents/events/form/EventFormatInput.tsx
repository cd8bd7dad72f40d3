import type { EventFormats } from '@core/agent-profile/EventFormats'
import { useAtom, useAtomValue } from 'jotai'
import { useState } from 'react'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { eventFormatAtom, eventTypeAtom, formatsOf } from './eventFormAtoms'
import { OptionSheet } from './OptionSheet'
import { SheetField } from './SheetField'

export function EventFormatInput() {
  const t = useAgentsTranslation()
  const [format, setFormat] = useAtom(eventFormatAtom)
  const type = useAtomValue(eventTypeAtom)
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <SheetField
        testID="event-format-field"
        title={t('create_event_format_title')}
        value={format && t(`create_event_format_${format}`)}
        placeholder={t('create_event_format_placeholder')}
        onPress={() => setOpen(true)}
      />
      <OptionSheet
        id="event-format"
        title={t('create_event_format_modal_title')}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        value={format}
        options={formatsOf(type).map(value => ({ value, label: t(`create_event_format_${value}`) }))}
        onSelect={value => setFormat(value as EventFormats)}
      />
    </>
  )
}
