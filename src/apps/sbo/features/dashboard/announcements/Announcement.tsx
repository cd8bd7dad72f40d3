import { View } from 'react-native'
import type { ReferenceEntry } from '../../../base/codes/ReferenceEntry'
import { openScreen } from '../../../base/navigation/openScreen'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { SectionTitle } from '../SectionTitle'
import type { AnnouncementRecord } from './ANNOUNCEMENTS_QUERY'
import { AnnouncementItem } from './AnnouncementItem'
import { getAnnouncementIcon } from './getAnnouncementIcon'

interface AnnouncementProps {
  announcements: readonly AnnouncementRecord[]
  announcementTypes: ReferenceEntry[]
}

/** Shows the latest announcements, with a button for the full list. */
export function Announcement({ announcements, announcementTypes }: AnnouncementProps) {
  if (announcements.length === 0) return null
  return (
    <View>
      <SectionTitle>{translate('dashboard_annoucement')}</SectionTitle>
      {announcements.map(({ typeCode, ...announcement }) => (
        <AnnouncementItem
          key={announcement.id}
          {...announcement}
          announcementIcon={getAnnouncementIcon(announcementTypes, typeCode)}
        />
      ))}
      <Button.Outlined
        title={translate('dashboard_view_all')}
        onPress={() => openScreen('AnnouncementList', { title: 'Announcements', announcementTypes })}
        style={{ marginTop: 16 }}
      />
    </View>
  )
}
