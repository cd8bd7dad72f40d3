import { EventTypes } from '@core/agent-profile/EventTypes'
import type { ProfileEvent } from '@core/agent-profile/ProfileEvent'
import { CalendarTimeClockOutline } from '@vimble/icons/CalendarTimeClockOutline'
import { Link3ChainOutline } from '@vimble/icons/Link3ChainOutline'
import { PinLocationOutline } from '@vimble/icons/PinLocationOutline'
import { useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import { useState } from 'react'
import { isUnconfirmed } from '../frame/failureTexts'
import { PageSection } from '../frame/PageSection'
import { useSave } from '../frame/useSave'
import { hasScreen } from '../navigation/lazyScreens'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { ConfirmationModal } from '../parts/ConfirmationModal'
import { getDomain } from '../parts/links/getDomain'
import { agentIdAtom } from '../state/hostAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { useProfileEvents } from '../useProfileEvents'
import { type EventCardItem, EventCardList } from './EventCardList'
import { agentEventsAtom, deleteEventAtoms, deleteEventResultAtom } from './eventAtoms'
import { formatEventTime } from './formatEventTime'

/** Section with the agent's events, where the agent can add and delete events. */
export function EventDetails() {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const report = useProfileEvents()
  const navigation = useAgentsNavigation()
  const agentId = Number(useAtomValue(agentIdAtom))
  const events = useAtomValue(agentEventsAtom)
  const isDeleting = useAtomValue(deleteEventResultAtom)?.status === 'loading'
  const [pressedEvent, setPressedEvent] = useState<ProfileEvent>()
  const [isConfirming, setConfirming] = useState(false)
  const close = () => setConfirming(false)
  const remove = useSave(deleteEventAtoms, {
    progressMessage: 'event_deleting',
    successMessage: 'event_deleted',
    onSaved: close,
    onFailed: close,
    describeFailure: exception => ({
      title: isUnconfirmed(exception) ? 'event_delete_unconfirmed' : 'event_delete_failed',
      message: 'event_delete_retry'
    })
  })
  const isLocked = !events
  const isEmpty = !events?.length
  const title = t('event_details_section_title')

  const add = () => {
    if (isLocked) return navigation.navigate(Screen.PackUpgrade, { feature: title })
    report('click_add_event')
    navigation.navigate(Screen.CreateEvent)
  }
  const canAdd = hasScreen(isLocked ? Screen.PackUpgrade : Screen.CreateEvent)
  if (isEmpty && !canAdd) return null

  const toItem = (event: ProfileEvent): EventCardItem => {
    const { id, eventName, description = '', eventType, eventFormat, address, link, featuredMedia } = event
    const isOnline = eventType === EventTypes.Online
    const place = isOnline ? getDomain(link ?? '') : address
    const kind = [eventFormat && t(`create_event_format_${eventFormat}`), isOnline && t('create_event_type_online')]
    return {
      id,
      title: eventName,
      description,
      format: kind.filter(Boolean).join(' · ') || undefined,
      image: featuredMedia?.[0]?.mediaUrl,
      address: place ? { icon: isOnline ? Link3ChainOutline : PinLocationOutline, label: place } : undefined,
      eventType: event.startDate
        ? {
            icon: CalendarTimeClockOutline,
            label: formatEventTime(event.startDate, event.startTime ?? '', event.endDate ?? '', event.endTime ?? '')
          }
        : undefined
    }
  }
  return (
    <PageSection
      variant={isEmpty ? 'primary' : 'secondary'}
      testID="event-details"
      title={title}
      // The button always adds an event, because events can't be edited.
      editBtnProps={canAdd ? { testID: 'event-add-button', isEmpty: true, isLocked, onPress: add } : undefined}
      {...(isEmpty && { borderRadius: 'medium', style: { margin: spacing('x4') } })}
    >
      {!isEmpty && (
        <EventCardList
          events={events.map(toItem)}
          onPress={id => {
            setPressedEvent(events.find(event => event.id === id))
            // An event without an ID can't be deleted.
            setConfirming(id !== '')
          }}
        />
      )}
      <ConfirmationModal
        isVisible={isConfirming}
        isLoading={isDeleting}
        title={t('event_delete_title')}
        description={t('event_delete_description', { title: pressedEvent?.eventName ?? '' })}
        confirmButtonText={t('event_delete_confirm')}
        onClose={close}
        onConfirm={() => {
          if (!pressedEvent) return
          report('click_delete_event')
          remove({ agentId, eventId: pressedEvent.id })
        }}
      />
    </PageSection>
  )
}
