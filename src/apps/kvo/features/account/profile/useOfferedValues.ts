import { numericId } from '@core/network/numericId'
import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { DROPDOWN_SELECT } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import type { TextId } from '../../../base/texts/Texts'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import type { ReferenceOption } from '../../../stores/reference-data/ReferenceOption'
import { useStore } from '../../../stores/StoreProvider'
import type { ClonedProfileManager } from './ClonedProfileManager'

/** Loads the regions and agencies that an agent can choose from. */
export function useOfferedValues(copy: ClonedProfileManager) {
  const { agency, referenceData, referenceDataUpdater } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()
  const tell = useShowSnackbar()
  const [regions, setRegions] = useState<ReferenceOption[]>([])
  const [awaited, setAwaited] = useState<'region' | 'agency'>()
  const readRegions = useCallback(async () => {
    await referenceDataUpdater.geoHierarchyReferenceDataFetcher.requestReferenceData()
    const found = await referenceData.getRegions()
    setRegions(found)
    return found
  }, [referenceData, referenceDataUpdater])
  useEffect(() => {
    // Without the regions, the row still shows the name from the profile.
    readRegions().catch(() => {})
  }, [readRegions])

  const offer = (title: TextId, data: ReferenceOption[], selectedCode: string, choose: (code: string) => void) => {
    // The agent may have left the screen meanwhile.
    if (!navigation.isFocused()) return
    navigation.navigate(DROPDOWN_SELECT, {
      headerTitle: formatMessage({ id: title }),
      data,
      selectedCode,
      onSelect: (code, screen) => {
        choose(code)
        screen.goBack()
      }
    })
  }

  const chooseRegion = async () => {
    setAwaited('region')
    try {
      const found = regions.length > 0 ? regions : await readRegions()
      const { region } = copy.profile.webUser?.person?.contactInformation ?? {}
      offer('editprofile.region', found, region?.code ?? '', copy.updateRegion)
    } catch {
      tell(formatMessage({ id: 'editprofile.list_failed' }))
    }
    setAwaited(undefined)
  }

  const chooseAgency = async () => {
    setAwaited('agency')
    const explain = () => tell(formatMessage({ id: 'editprofile.list_failed' }))
    const show = () => {
      const data = agency.agencies.map(({ id, name }) => ({ code: String(id), description: name }))
      offer('editprofile.agency', data, String(copy.profile.agency?.id ?? ''), code => {
        const chosen = agency.agencies.find(({ id }) => String(id) === code)
        if (chosen) copy.updateAgency({ ...chosen, id: numericId(chosen.id) })
      })
    }
    await agency.getchAgencyList(show, explain)
    setAwaited(undefined)
  }

  const regionName = ({ code, description }: { code?: string; description?: string } = {}) =>
    regions.find(each => each.code === code)?.description ?? (description || code)
  return { awaited, chooseRegion, chooseAgency, regionName }
}
