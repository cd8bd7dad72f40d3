import { EventTypes } from '@core/agent-profile/EventTypes'
import { useVimble } from '@vimble/packages/agent-profile'
import { TextField } from '@vimble/packages/agent-profile/TextField'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useState } from 'react'
import { CountedField } from '../../parts/CountedField'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { eventDescriptionAtom, eventLinkAtom, eventLocationAtom, eventNameAtom, eventTypeAtom } from './eventFormAtoms'
import { isValidEventLink } from './isValidEventLink'

export function EventNameInput() {
  const t = useAgentsTranslation()
  const [name, setName] = useAtom(eventNameAtom)
  return (
    <CountedField
      testID="event-name-input"
      title={t('create_event_name_title')}
      placeholder={t('create_event_name_placeholder')}
      maxLength={50}
      value={name}
      onChangeText={setName}
    />
  )
}

export function EventDescriptionInput() {
  const t = useAgentsTranslation()
  const [description, setDescription] = useAtom(eventDescriptionAtom)
  return (
    <CountedField
      testID="event-description-input"
      title={t('create_event_description_title')}
      maxLength={1000}
      multiline
      value={description}
      onChangeText={setDescription}
    />
  )
}

/**
 * Input for the event's address or, if the event is online, for its link. The address and the link are stored
 * separately.
 */
export function EventLocationInput() {
  const type = useAtomValue(eventTypeAtom)
  return <LocationField key={type} isOnline={type === EventTypes.Online} />
}

function LocationField({ isOnline }: { isOnline: boolean }) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const kind = isOnline ? 'link' : 'location'
  const [text, setText] = useState(useAtomValue(isOnline ? eventLinkAtom : eventLocationAtom))
  const [isInvalid, setInvalid] = useState(false)
  const setLocation = useSetAtom(eventLocationAtom)
  const setLink = useSetAtom(eventLinkAtom)

  const change = (newText: string) => {
    setText(newText)
    if (!isOnline) return setLocation(newText)
    const isValid = isValidEventLink(newText)
    setInvalid(!isValid)
    setLink(isValid ? newText : '')
  }
  return (
    <TextField error={isInvalid}>
      <TextField.TitleLayout.Title style={{ marginBottom: spacing('x2') }}>
        {t(`create_event_${kind}_title`)}
      </TextField.TitleLayout.Title>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          testID="event-location-input"
          placeholder={t(`create_event_${kind}_placeholder`)}
          autoCapitalize={isOnline ? 'none' : undefined}
          inputMode={isOnline ? 'url' : 'text'}
          value={text}
          onChangeText={change}
        />
      </TextField.InputLayout>
      {isInvalid && (
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText>{t('create_event_link_error')}</TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      )}
    </TextField>
  )
}
