import { examples } from '@vimble/catalogue/Examples'
import { View } from 'react-native'
import { Sample } from '../examples/Sample'
import { Input } from '../input/Input'
import { Text } from '../text/Text'
import { ColumnsLayout } from './ColumnsLayout'
import { EmptyStateCommonLayout } from './EmptyStateCommonLayout'
import { FieldLayout } from './FieldLayout'
import { FilterLayout } from './FilterLayout'
import { MediaLayout } from './MediaLayout'
import { SelectionRowLayout } from './SelectionRowLayout'
import { WarningReminderLayout } from './WarningReminderLayout'

const press = () => undefined
const Tile = ({ text }: { text: string }) => (
  <View style={{ padding: 12, borderWidth: 1, borderColor: '#848484', borderRadius: 8 }}>
    <Text>{text}</Text>
  </View>
)

export default examples('Kit: frames', { kelvaro: { FieldLayout } }, ({ FieldLayout }) => ({
  Fields: (
    <Sample>
      <FieldLayout
        title="Headline"
        subTitle="The first thing that buyers read"
        requiredInfo="Required"
        infoText="At least 10 letters"
        rightInfoText="12/70"
        footerInfoText="You can change it at any time."
      >
        <Input defaultValue="Bright corner" />
      </FieldLayout>
      <FieldLayout title="ราคาที่ต้องการ" error="กรุณาระบุราคาที่อยู่ในช่วงของตลาด" rightInfoText="0/12">
        <Input defaultValue="" />
      </FieldLayout>
      <FieldLayout title="Only a counter" rightInfoText="0/70">
        <Input />
      </FieldLayout>
    </Sample>
  ),
  Filters: (
    <>
      <Sample>
        <FilterLayout id="apply" title="Filter by price" onButtonPress={press}>
          <Input label="From" />
        </FilterLayout>
      </Sample>
      <Sample locale="th">
        <FilterLayout title="กรองตามพื้นที่ใช้สอย" onButtonPress={press} />
      </Sample>
    </>
  ),
  Rows: (
    <Sample>
      <SelectionRowLayout
        id="days"
        title="Every Monday"
        description="09:00 and 18:30"
        addTitle="Add a time"
        onAddPress={press}
      />
      <SelectionRowLayout
        items={[
          { title: 'วันที่เริ่ม', description: '1 ม.ค. 2569' },
          { title: 'วันที่สิ้นสุด', description: 'ไม่มีกำหนด' }
        ]}
        isLast
      />
      <WarningReminderLayout title="Each repost costs <b>2 credits</b>, also on days without a <b>boost</b>." />
    </Sample>
  ),
  Columns: (
    <Sample>
      <ColumnsLayout>
        <Tile text="12 views" />
        {false}
        <Tile text="3 leads" />
        <Tile text="ผู้สนใจใหม่ที่ติดต่อเข้ามาวันนี้" />
      </ColumnsLayout>
      <MediaLayout title="Videos">
        <Tile text="A walk through the flat" />
      </MediaLayout>
    </Sample>
  ),
  'No messages': (
    <Sample>
      <EmptyStateCommonLayout
        id="sms"
        title="No messages today"
        description="New ones will appear here."
        ctaTitle="See older ones"
        onPress={press}
      />
      <EmptyStateCommonLayout title="วันนี้ยังไม่มีข้อความ" />
    </Sample>
  )
}))
