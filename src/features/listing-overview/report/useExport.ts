import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { useListingOverviewContext } from '../ListingOverviewContext'
import { exportListingsActionAtom, exportListingsResultAtom, resetExportListingsAtom } from '../state/listAtoms'
import { useListingOverviewAnalytics } from '../useListingOverviewAnalytics'

/** Exports the listings to a file, one export at a time. If that fails, Kelvaro or Sembrio shows an error. */
export function useExport() {
  const { showExportError } = useListingOverviewContext()
  const { trackClickExportToExcel } = useListingOverviewAnalytics()
  const exportListings = useSetAtom(exportListingsActionAtom)
  const reset = useSetAtom(resetExportListingsAtom)
  const status = useAtomValue(exportListingsResultAtom)?.status
  const isExporting = status === 'loading'

  const fail = useEffectEvent(() => {
    reset()
    showExportError()
  })
  useEffect(() => {
    if (status === 'failure') fail()
  }, [status])

  return {
    isExporting,
    onExportPress() {
      if (isExporting) return
      trackClickExportToExcel()
      exportListings()
    }
  }
}
