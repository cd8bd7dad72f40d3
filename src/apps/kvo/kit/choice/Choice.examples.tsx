/*
 * Catalogue examples of the choice controls, each in several states side by side. The controls are
 * controlled, so small components here hold the state and feed it back through `useState`. Most
 * examples share one state between several controls, so that a press on one shows how the others
 * follow.
 */
import { examples } from '@vimble/catalogue/Examples'
import { HomeDoorHouseOutline } from '@vimble/icons/HomeDoorHouseOutline'
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '../button/Button'
import { Sample } from '../examples/Sample'
import { SampleScreen } from '../examples/SampleScreen'
import { IconDorvelle } from '../icons/IconDorvelle'
import { useTheme } from '../theme'
import { Checkbox } from './Checkbox'
import { ItemMenu } from './ItemMenu'
import { RadioButton } from './RadioButton'
import { RadioButtonGroup } from './RadioButtonGroup'
import { SlideUpSelect } from './SlideUpSelect'
import { SwitchToggle } from './SwitchToggle'
import { ToggleButton } from './ToggleButton'

/**
 * The last option is disabled, to show that state beside the normal ones.
 */
const tenures = [
  { code: 'F', description: 'Freehold' },
  { code: 'L99', description: '99-year leasehold' },
  { code: 'L999', description: '999-year leasehold', isDisabled: true }
]
/**
 * Thai texts show how the controls cope with another script and with longer lines. `F` is also a
 * code in `tenures`, so both lists can share a selected value.
 */
const thaiTenures = [
  { code: 'F', description: 'กรรมสิทธิ์ถือครองโดยสมบูรณ์' },
  { code: 'L30', description: 'สิทธิการเช่า 30 ปี ที่อยู่ใกล้รถไฟฟ้า' }
]

/**
 * One state drives all four boxes, and two of them show its opposite. So both types are visible
 * ticked and unticked at any time, and a press on any box flips all four.
 */
function Ticks() {
  const [isChecked, setChecked] = useState(true)
  const toggle = () => setChecked(!isChecked)
  return (
    <Sample>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Checkbox accessibilityLabel="Near a station" isChecked={isChecked} onPress={toggle} />
        <Checkbox accessibilityLabel="With a pool" isChecked={!isChecked} onPress={toggle} />
        <Checkbox accessibilityLabel="Furnished" type={Checkbox.types.Square} isChecked={isChecked} onPress={toggle} />
        <Checkbox
          accessibilityLabel="With a garden"
          type={Checkbox.types.Square}
          isChecked={!isChecked}
          onPress={toggle}
        />
      </View>
    </Sample>
  )
}

function Switches() {
  const [isOn, setOn] = useState(true)
  const toggle = () => setOn(!isOn)
  // The same elements are rendered in two samples below, one with the `th` locale. Both read the
  // same state, so a press in one sample moves the switches in the other too. The last switch
  // shows just its spinner.
  const switches = (
    <View style={{ flexDirection: 'row', gap: 24 }}>
      <SwitchToggle accessibilityLabel="Alerts" isOn={isOn} onChangeValue={toggle} />
      <SwitchToggle accessibilityLabel="Emails" isOn={!isOn} onChangeValue={toggle} />
      <SwitchToggle accessibilityLabel="Sounds" isOn={isOn} isLabelHidden onChangeValue={toggle} />
      <SwitchToggle showIndicator />
    </View>
  )
  return (
    <>
      <Sample>{switches}</Sample>
      <Sample locale="th">{switches}</Sample>
    </>
  )
}

function Radios() {
  const [tenure, setTenure] = useState('F')
  // Shared by all four controls. After a press on `L30`, which only the Thai list has, the other
  // three show no selection, because none of their codes matches.
  const choice = { value: tenure, onValueChange: setTenure, accessibilityLabel: 'Tenure' }
  return (
    <Sample>
      <RadioButton options={tenures} {...choice} />
      <RadioButton options={tenures} isEditable={false} {...choice} />
      <RadioButtonGroup options={tenures} {...choice} />
      <RadioButtonGroup options={thaiTenures} {...choice} />
    </Sample>
  )
}

function Chips() {
  const { toggleButtonGroup } = useTheme()
  // A list, because several chips can be selected. `setCodes` is the press handler itself, so a
  // chip has to report the whole new list, not just its own code. `slice(1)` below drops the
  // second `F`: codes serve as React keys, and a duplicate would clash.
  const [codes, setCodes] = useState(['F'])
  return (
    <View style={toggleButtonGroup.container}>
      {[...tenures, ...thaiTenures.slice(1)].map(option => (
        <ToggleButton
          key={option.code}
          data={option}
          isSelected={codes.includes(option.code)}
          selectedCodes={codes}
          isMultiselectEnabled
          onPress={setCodes}
        />
      ))}
    </View>
  )
}

/**
 * Covers a row without a second text, one with it, and one with a long description and a Thai
 * second text.
 */
const orders = [
  { code: 'new', description: 'Newest first' },
  { code: 'price', description: 'Price', subDescription: 'Low to high' },
  { code: 'views', description: 'Views in the last seven days', subDescription: 'ผู้เข้าชมมากที่สุดก่อน' }
]

function Sheet() {
  const [isVisible, setVisible] = useState(false)
  const [order, setOrder] = useState('new')
  return (
    <>
      <Button title={{ name: 'Sort' }} onPress={() => setVisible(true)} />
      <SlideUpSelect
        title="Sort by"
        data={orders}
        value={order}
        isVisible={isVisible}
        onBackdropPress={() => setVisible(false)}
        onValueChange={code => {
          // Both calls are needed. The sheet only reports the selection, so without the second
          // call it would stay open with the new order ticked.
          setOrder(code)
          setVisible(false)
        }}
      />
    </>
  )
}

/**
 * Does nothing: the menu rows below just need a handler.
 */
const press = () => undefined

/**
 * `Chips` reads the theme itself, so it is rendered inside a `Sample` and its hook runs below it.
 * The last menu row asks for an arrow but is disabled, so it shows none.
 */
export default examples('Kit: choices', { kelvaro: { Checkbox } }, () => ({
  Ticks,
  Switches,
  'One of several': Radios,
  Chips: (
    <Sample>
      <Chips />
    </Sample>
  ),
  'On a sheet': (
    <SampleScreen height={480}>
      <Sheet />
    </SampleScreen>
  ),
  'Rows of a menu': (
    <Sample gap={1}>
      <ItemMenu
        iconName={IconDorvelle.icons.AdCredits}
        title="Buy ad credits"
        subDescription="20 left"
        showNextIndicator
        onPress={press}
      />
      <ItemMenu vimbleIcon={HomeDoorHouseOutline} title="ผู้ใหญ่ที่ญี่ปุ่น" tag="ใหม่" showTag showPointIcon onPress={press} />
      <ItemMenu
        iconName={IconDorvelle.icons.Training}
        title="A long name of something that takes two lines on a small phone"
        tag="New"
        showTag
        subDescription="English"
        showNextIndicator
        onPress={press}
      />
      <ItemMenu iconName={IconDorvelle.icons.Tools} title="Not for this account" showNextIndicator disabled />
    </Sample>
  )
}))
