import type { Area } from '@core/agent-profile/AgentProfile'
import { BuildProfile } from '@platform/build/BuildProfile'
import { Text, useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import { StyleSheet, View } from 'react-native'
import { EditButton } from '../frame/EditButton'
import { PageSection } from '../frame/PageSection'
import { Screen } from '../navigation/Screen'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { IconLabelList } from '../parts/IconLabelList'
import { operatesInDetailsAtom } from '../state/profileAtoms'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { useProfileEvents } from '../useProfileEvents'
import { normalizeHdbEstates, normalizeRegions } from './areaLabels'
import { LevelCode } from './LevelCode'

/** Section with the regions and public housing (HDB) estates where the agent works. Only shown in Singapore. */
export function OperatesInDetails() {
  const t = useAgentsTranslation()
  const { regions, hdbEstates } = useAtomValue(operatesInDetailsAtom)
  if (BuildProfile.current !== BuildProfile.Singapore) return null
  return (
    <PageSection title={t('operates_in')} testID="operates-in-details" showDivider>
      <AreaList level={LevelCode.Regions} title={t('regions_operated')} areas={regions} />
      <AreaList level={LevelCode.HdbEstates} title={t('hdb_estates')} areas={hdbEstates} />
    </PageSection>
  )
}

interface AreaListProps {
  level: LevelCode
  title: string
  /** Missing if the agent's subscription package doesn't include areas. */
  areas?: readonly Area[]
}

function AreaList({ level, title, areas }: AreaListProps) {
  const { spacing } = useVimble()
  const report = useProfileEvents()
  const navigation = useAgentsNavigation()
  const items = level === LevelCode.Regions ? normalizeRegions(areas) : normalizeHdbEstates(areas)

  const edit = () => {
    if (!areas) return navigation.navigate(Screen.PackUpgrade, { feature: title })
    report('click_update_operates_in', { level: LevelCode[level] })
    navigation.navigate(Screen.EditOperatesIn, { levelCode: level })
  }
  return (
    <View style={{ gap: spacing('x2') }}>
      <View style={styles.row}>
        <Text typography="label/s" role="heading" style={styles.title}>
          {title}
        </Text>
        <EditButton
          label={title}
          isLocked={!areas}
          isEmpty={items.length === 0}
          testID={`edit-areas-${level}`}
          onPress={edit}
        />
      </View>
      {items.length > 0 && <IconLabelList items={items} />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 }
})
