import { examples } from '@vimble/catalogue/Examples'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import { Icon } from '@vimble/packages/kelvaro'
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { useTooltip } from '../../base/contexts/useTooltip'
import { Button } from '../button/Button'
import { HorizontalListItem } from '../HorizontalListItem'
import { NumericStepper } from '../input/NumericStepper'
import { LoadingContent } from '../LoadingContent'
import { NoData } from '../NoData'
import type { AlertType } from '../notification-alert/getAlertProperties'
import { VimbleNotificationAlert } from '../notification-alert/VimbleNotificationAlert'
import { QuickFilter } from '../QuickFilter'
import { Snackbar } from '../Snackbar'
import { Toast } from '../Toast'
import { TooltipHost } from '../tooltip/TooltipHost'
import { VimbleHeader } from '../VimbleHeader'
import { Sample } from './Sample'

const alerts: AlertType[] = ['error', 'warning', 'success', 'info', 'info-neutral']

function Stepper() {
  const [rooms, setRooms] = useState(0)
  return (
    <Sample locale="th">
      <NumericStepper
        title="Bedrooms"
        subTitle="Without the study"
        value={rooms}
        max={2}
        description={`${rooms}`}
        onValueChange={setRooms}
      />
      <NumericStepper title="ห้องน้ำ" value={1} description="1 ห้อง" disabled />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <QuickFilter title="Active" isActive isBold iconName="kvo-filter" />
        <QuickFilter title="ที่อยู่ใกล้" />
      </View>
    </Sample>
  )
}

function Tip() {
  const button = useRef<View>(null)
  const tooltip = useTooltip()
  const show = () =>
    tooltip.show({
      text: 'Press here whenever you want your listing back at the top. ที่นี่เลย',
      target: button.current,
      actionText: 'Got it'
    })
  return (
    <View ref={button} style={{ alignSelf: 'flex-start' }}>
      <Button title={{ name: 'Show a tip' }} onPress={show} />
    </View>
  )
}

export default examples('Kit: messages', { kelvaro: { Toast } }, ({ Toast }) => ({
  Snackbar: (
    <Sample>
      <View style={{ height: 72 }}>
        <Snackbar visible message="You’re offline" actionText="Try again" />
      </View>
      <View style={{ height: 90 }}>
        <Snackbar visible message="ลิงก์ตั้งรหัสผ่านใหม่กำลังส่งไปที่อีเมลของคุณ กรุณาตรวจสอบกล่องจดหมายที่อยู่นี้" actionText="ตกลง" />
      </View>
    </Sample>
  ),
  Toast: (
    <View style={{ height: 110 }}>
      <Toast
        visible
        message="Thank you. What you tell us makes the next listing easier to write, and the one after that as well."
        icon={<Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} color="icon/active/tertiary" />}
      />
    </View>
  ),
  Alerts: (
    <Sample gap={0}>
      {alerts.map(type => (
        <VimbleNotificationAlert
          key={type}
          type={type}
          title="Your licence runs out soon"
          caption="Renew it before the end of the month, or your listings go offline. ต่ออายุก่อนสิ้นเดือนนี้"
          onClose={() => {}}
        />
      ))}
    </Sample>
  ),
  Rows: (
    <Sample gap={0}>
      <VimbleHeader
        title="Filters for a very long watchlist name that does not fit"
        rightActions={<Button title={{ name: 'Clear' }} type="textonly" />}
      />
      <VimbleHeader title="ตัวกรองที่อยู่" variant="close" />
      <HorizontalListItem title="Property type" displayValue="Condominium" />
      <HorizontalListItem title="ประเภทที่อยู่อาศัย" displayValue="คอนโด" />
      <HorizontalListItem title="Districts" displayValue="Ang Mo Kio, Bishan, Hougang, Serangoon, Toa Payoh" />
    </Sample>
  ),
  Controls: Stepper,
  Tooltip: (
    <Sample>
      <View style={{ height: 180 }}>
        <TooltipHost>
          <Tip />
        </TooltipHost>
      </View>
    </Sample>
  ),
  Waiting: (
    <Sample>
      <LoadingContent title="Fetching your listings" />
      <NoData />
    </Sample>
  )
}))
