import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import type { Locale } from '../../base/constants/build'
import { type GlobalToast, globalToastContext, type ToastContent } from '../../base/contexts/useGlobalToast'
import { BottomSheetDestination } from '../bottom-sheet/BottomSheetDestination'
import { Destination } from '../bottom-sheet/Destination'
import { GatewayProvider } from '../bottom-sheet/Gateway'
import { GlobalLoader } from '../GlobalLoader'
import { MenuProvider } from '../menu/MenuProvider'
import { Toast } from '../Toast'
import { TooltipHost } from '../tooltip/TooltipHost'
import { Sample } from './Sample'

interface SampleScreenProps {
  locale?: Locale
  height?: number
  children?: ReactNode
}

/** Phone screen in the catalogue. Sheets, menus, tooltips, toasts and the loader appear above it. */
export function SampleScreen({ locale, height = 640, children }: SampleScreenProps) {
  const [toast, setToast] = useState<ToastContent>()
  const [controller] = useState<GlobalToast>({ show: setToast, close: () => setToast(undefined) })
  return (
    <Sample locale={locale}>
      <View style={{ height, overflow: 'hidden' }}>
        <MenuProvider>
          <globalToastContext.Provider value={controller}>
            <TooltipHost>
              <GatewayProvider>
                <View style={{ flex: 1, gap: 12 }}>{children}</View>
                <BottomSheetDestination destination={Destination.App} />
              </GatewayProvider>
            </TooltipHost>
            {toast && <Toast visible message={toast.message} icon={toast.icon} style={toast.style} />}
          </globalToastContext.Provider>
        </MenuProvider>
        <GlobalLoader />
      </View>
    </Sample>
  )
}
