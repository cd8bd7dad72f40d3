import { examples } from '@vimble/catalogue/Examples'
import type { ReactNode } from 'react'
import type { Locale } from '../../base/constants/build'
import { SCOUTVALE_WELCOME_SCREEN, UNIT_INSIGHTS_STACK } from '../../base/constants/screenNames'
import { knownScreens } from '../../base/navigation/knownScreens'
import store, { type AppStore } from '../../stores/AppStore'
import { StoreProvider } from '../../stores/StoreProvider'
import { Sample } from '../examples/Sample'
import { toolsProjectInsights, toolsScoutvale } from '../images/tools'
import { DataTools } from './DataTools'
import { ToolsCard } from './ToolsCard'

knownScreens.add(SCOUTVALE_WELCOME_SCREEN).add(UNIT_INSIGHTS_STACK)
const flags = { SCOUTVALE: true, PROJECT_INSIGHTS: true, UNIT_INSIGHTS: true }
const equipped: AppStore = Object.create(store, { features: { value: { data: flags } } })

const Equipped = ({ locale, children }: { locale: Locale; children: ReactNode }) => (
  <Sample locale={locale}>
    <StoreProvider value={equipped}>{children}</StoreProvider>
  </Sample>
)

export default examples('Kit: tools', { kelvaro: { ToolsCard } }, () => ({
  'Data tools': (
    <Equipped locale="en">
      <DataTools title="Market data" />
    </Equipped>
  ),
  'Data tools in Thai': (
    <Equipped locale="th">
      <DataTools title="ข้อมูลตลาดอสังหาริมทรัพย์" />
    </Equipped>
  ),
  Cards: (
    <Sample gap={24}>
      <ToolsCard
        title="Market watch"
        description="Hear of new listings in the areas that you follow, at most once an hour."
        image={toolsScoutvale}
        notificationCount={3}
        badgeLabel="New"
        onPress={() => undefined}
      />
      <ToolsCard
        title="ติดตามประกาศใหม่ในพื้นที่ที่คุณสนใจ"
        description="ที่อยู่ใกล้สถานีรถไฟฟ้าและย่านที่ผู้ซื้อค้นหาบ่อย"
        image={toolsProjectInsights}
        notificationCount={120}
        badgeLabel="ใหม่"
        onPress={() => undefined}
      />
    </Sample>
  )
}))
