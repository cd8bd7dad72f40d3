import { examples } from '@vimble/catalogue/Examples'
import { View } from 'react-native'
import { Button } from '../button/Button'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Loader } from '../Loader'
import { Sample } from './Sample'

const { icons } = IconDorvelle
const { types, sizes } = Button
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const

export default examples('Kit: buttons', { kelvaro: { Button } }, ({ Button }) => ({
  Types: (
    <Sample>
      <View style={row}>
        {Object.entries(types).map(([name, type]) => (
          <Button key={name} type={type} title={{ name }} icon={{ name: icons.Phone }} />
        ))}
      </View>
    </Sample>
  ),
  'Loading and disabled': (
    <Sample>
      <View style={row}>
        {Object.entries(types).map(([name, type]) => (
          <Button key={name} type={type} title={{ name }} isLoading />
        ))}
        <Button disabled title={{ name: 'Disabled' }} />
        <Button disabled isPrimary title={{ name: 'Disabled primary' }} />
        <Button disabled isPrimary isLoading title={{ name: 'Sending' }} />
      </View>
    </Sample>
  ),
  Large: (
    <Sample>
      <Button size={sizes.Large} title={{ name: 'Sign in' }} />
      <Button size={sizes.Large} title={{ name: 'เข้าสู่ระบบ' }} />
      <Button size={sizes.Large} type={types.Bordered} title={{ name: 'ส่งรหัสผ่านใหม่อีกครั้งทางอีเมลที่ลงทะเบียนไว้กับบัญชีผู้ใช้' }} />
      <Button
        size={sizes.Large}
        type={types.BorderedBasic}
        title={{ name: 'Next' }}
        iconRight={{ name: icons.ChevronRight }}
      />
    </Sample>
  ),
  Icons: (
    <Sample>
      <View style={row}>
        <Button type={types.Fab} icon={{ name: icons.OutlinePlus }} accessibilityLabel="Add" />
        <Button type={types.Round} icon={{ name: icons.Close }} accessibilityLabel="Close" />
        <Button type={types.Bordered} icon={{ name: icons.Share }} isLoading accessibilityLabel="Share" />
        <Loader />
        <Loader size="large" />
      </View>
    </Sample>
  )
}))
