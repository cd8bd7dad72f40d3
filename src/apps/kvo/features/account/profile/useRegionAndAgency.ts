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
export function useRegionAndAgency(copy: ClonedProfileManager) {
  const { agency, referenceData, referenceDataUpdater } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { formatMessage } = useLocalize()
  const showSnackbar = useShowSnackbar()
  const [regions, setRegions] = useState<ReferenceOption[]>([])
  const [loadingField, setLoadingField] = useState<'region' | 'agency'>()
  const loadRegions = useCallback(async () => {
    await referenceDataUpdater.geoHierarchyReferenceDataFetcher.requestReferenceData()
    const loadedRegions = await referenceData.getRegions()
    setRegions(loadedRegions)
    return loadedRegions
  }, [referenceData, referenceDataUpdater])
  useEffect(() => {
    // Without the regions, the row still shows the name from the profile.
    loadRegions().catch(() => {})
  }, [loadRegions])

  const openOptions = (
    title: TextId,
    data: ReferenceOption[],
    selectedCode: string,
    choose: (code: string) => void
  ) => {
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
    setLoadingField('region')
    try {
      const loadedRegions = regions.length > 0 ? regions : await loadRegions()
      const { region } = copy.profile.webUser?.person?.contactInformation ?? {}
      openOptions('editprofile.region', loadedRegions, region?.code ?? '', copy.updateRegion)
    } catch {
      showSnackbar(formatMessage({ id: 'editprofile.list_failed' }))
    }
    setLoadingField(undefined)
  }

  const chooseAgency = async () => {
    setLoadingField('agency')
    const explain = () => showSnackbar(formatMessage({ id: 'editprofile.list_failed' }))
    const show = () => {
      const data = agency.agencies.map(({ id, name }) => ({ code: String(id), description: name }))
      openOptions('editprofile.agency', data, String(copy.profile.agency?.id ?? ''), code => {
        const selected = agency.agencies.find(({ id }) => String(id) === code)
        if (selected) copy.updateAgency({ ...selected, id: numericId(selected.id) })
      })
    }
    await agency.getchAgencyList(show, explain)
    setLoadingField(undefined)
  }

  const regionName = ({ code, description }: { code?: string; description?: string } = {}) =>
    regions.find(each => each.code === code)?.description ?? (description || code)
  return { loadingField, chooseRegion, chooseAgency, regionName }
}
