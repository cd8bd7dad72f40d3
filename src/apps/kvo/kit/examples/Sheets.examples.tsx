import { examples } from '@vimble/catalogue/Examples'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { BottomSheet } from '../bottom-sheet/BottomSheet'
import { BottomSheetDestination } from '../bottom-sheet/BottomSheetDestination'
import { GatewayProvider } from '../bottom-sheet/Gateway'
import { Button } from '../button/Button'
import { Input } from '../input/Input'
import { Text } from '../text/Text'
import { Sample } from './Sample'

const districts = Array.from({ length: 20 }, (_, index) => `District ${index + 1}`)

function Sheet() {
  const [isVisible, setVisible] = useState(false)
  const hide = () => setVisible(false)
  return (
    <Sample locale="th">
      <GatewayProvider>
        <View style={{ height: 480 }}>
          <Button title={{ name: 'Filter' }} onPress={() => setVisible(true)} />
          <BottomSheet
            isVisible={isVisible}
            onHideRequest={hide}
            renderHeader={() => <Text type={Text.types.H3}>กรองประกาศทั้งหมดของคุณที่ยังเปิดอยู่ในขณะนี้</Text>}
          >
            <Input label="Price up to" inputMode="numeric" />
            <ScrollView>
              {districts.map(name => (
                <Button key={name} title={{ name }} type="textonly" onPress={hide} />
              ))}
            </ScrollView>
          </BottomSheet>
          <BottomSheetDestination />
        </View>
      </GatewayProvider>
    </Sample>
  )
}

export default examples('Kit: sheets', { kelvaro: { Button } }, () => ({
  'Bottom sheet': Sheet
}))
