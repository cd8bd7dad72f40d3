import { examples } from '@vimble/catalogue/Examples'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AddButton } from '../AddButton'
import { Background } from '../Background'
import { Button } from '../button/Button'
import { BackButton } from '../header/BackButton'
import { HeaderRightButton } from '../header/HeaderRightButton'
import { StackHeader } from '../header/StackHeader'
import { Toolbar } from '../header/Toolbar'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Input } from '../input/Input'
import { Line } from '../Line'
import { Logo } from '../Logo'
import { MenuProvider } from '../menu/MenuProvider'
import { useMenu } from '../menu/useMenu'
import { RoundedTag } from '../RoundedTag'
import { Text } from '../text/Text'
import { Sample } from './Sample'

const { icons } = IconDorvelle

function Menu() {
  const button = useRef<View>(null)
  const menu = useMenu()
  const items = [
    { id: 'option-edit', title: 'Edit' },
    { id: 'option-share', title: 'Share', withUnderline: true },
    { id: 'option-note', title: 'Note', renderRightContent: () => <IconDorvelle name={icons.Dot} /> },
    { id: 'option-delete', title: 'ลบประกาศนี้', disabled: true }
  ]
  return (
    <View ref={button} style={{ alignSelf: 'flex-end' }}>
      <HeaderRightButton
        icon={icons.DotsMore}
        accessibilityLabel="Options"
        onPress={() => menu.show({ items, from: button.current })}
      />
    </View>
  )
}

export default examples('Kit: headers', { kelvaro: { Toolbar } }, ({ Toolbar }) => ({
  Headers: (
    <Sample>
      <Toolbar id="toolbar" headerTitle="Help centre for agents who list in Singapore and elsewhere" />
      <Toolbar id="toolbar" headerTitle="ศูนย์ช่วยเหลือผู้ใช้ที่อยู่ญี่ปุ่น" iconGoBack={icons.Close} />
      <StackHeader
        title="3 selected"
        isRightButtonDisabled={() => false}
        rightButtonTitle="Select all"
        withBottomBorder
      />
      <StackHeader title="เลือกแล้ว 12 รายการ" rightButtonTitle="ยกเลิกการเลือกทั้งหมด" withBottomBorder />
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <BackButton />
        <HeaderRightButton title="Save" />
        <HeaderRightButton title="บันทึก" disabled />
        <HeaderRightButton />
      </View>
    </Sample>
  ),
  Lines: (
    <Sample>
      <Line />
      <Line type={Line.types.Dashed} color="#848484" />
      <Line type={Line.types.Dotted} height={4} size={4} color="#848484" />
    </Sample>
  ),
  Small: (
    <Sample>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <RoundedTag title="Bedok" onPress={() => {}} />
        <RoundedTag title="ใกล้รถไฟฟ้า" />
      </View>
      <AddButton id="add-videos-cta" title="Add a video" onPress={() => {}} />
    </Sample>
  ),
  Menu: (
    <Sample>
      <View style={{ height: 260 }}>
        <MenuProvider>
          <Menu />
        </MenuProvider>
      </View>
    </Sample>
  ),
  Background: (
    <Sample>
      <Background isTransparentHeader style={styles.screen}>
        <Logo />
        <Text type={Text.types.H3} style={styles.white}>
          Forgot password?
        </Text>
        <Input label="Email address" />
        <Input label="Email address" defaultValue="mei@harbour.sg" error="No account uses this email." />
        <Button size={Button.sizes.Large} title={{ name: 'Reset password' }} />
        <Button size={Button.sizes.Large} type={Button.types.Bordered} title={{ name: 'Call us' }} />
      </Background>
    </Sample>
  )
}))

const styles = StyleSheet.create({ screen: { height: 700, paddingHorizontal: 16, gap: 16 }, white: { color: 'white' } })
