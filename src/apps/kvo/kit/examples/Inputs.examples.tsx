import { examples } from '@vimble/catalogue/Examples'
import { useState } from 'react'
import { IconDorvelle } from '../icons/IconDorvelle'
import { EMPTY_ERROR, Input } from '../input/Input'
import { Touchable } from '../press/Touchable'
import { Sample } from './Sample'

function SignIn() {
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [isHidden, setHidden] = useState(true)
  return (
    <Sample>
      <Input
        id="email"
        label="Email address"
        value={email}
        onChangeText={setEmail}
        autoComplete="username"
        inputMode="email"
        autoCapitalize="none"
      />
      <Input
        id="password"
        label="Password"
        value={password}
        onChangeText={setPassword}
        autoComplete="current-password"
        secureTextEntry={isHidden}
        renderRightAccessory={() => (
          <Touchable accessibilityLabel="Show password" onPress={() => setHidden(!isHidden)}>
            <IconDorvelle name={isHidden ? IconDorvelle.icons.Display : IconDorvelle.icons.NotDisplay} />
          </Touchable>
        )}
      />
    </Sample>
  )
}

export default examples('Kit: inputs', { kelvaro: { Input } }, ({ Input }) => ({
  'Sign in': SignIn,
  States: (
    <Sample>
      <Input label="Job title" defaultValue="Senior agent" infoText="Shown on your profile" />
      <Input label="Email address" defaultValue="mei@" error="This does not look like an email address." />
      <Input label="Email address" error={EMPTY_ERROR} />
      <Input label="Agency" defaultValue="Harbour Homes" isEditable={false} editable={false} />
      <Input label="Monthly rent" defaultValue="3200" prefix="S$ " suffix="per month" inputMode="numeric" />
      <Input label="Mobile" leftText="+65" defaultValue="8123 4567" inputMode="tel" />
      <Input placeholder="Without a label" />
      <Input label="Message" multiline defaultValue={'Hello,\nthe photos of my new listing do not load.'} />
    </Sample>
  ),
  Thai: (
    <Sample locale="th">
      <Input label="ที่อยู่อีเมล" defaultValue="ผู้ใหญ่ที่ญี่ปุ่น" infoText="ใช้สำหรับเข้าสู่ระบบเท่านั้น" />
      <Input label="ที่อยู่อีเมล" />
      <Input label="รหัสผ่าน" error={EMPTY_ERROR} />
      <Input label="ข้อความ" multiline defaultValue="รูปภาพประกาศใหม่ของฉันไม่ขึ้น กรุณาช่วยตรวจสอบให้ด้วย ผู้ซื้อกำลังรอดูอยู่ที่หน้าบ้าน" />
    </Sample>
  )
}))
