import { examples } from '@vimble/catalogue/Examples'
import { Text } from '@vimble/packages/kelvaro'
import { runInAction } from 'mobx'
import { useState } from 'react'
import { useGlobalToast } from '../../base/contexts/useGlobalToast'
import { useStore } from '../../stores/StoreProvider'
import { Button } from '../button/Button'
import { SampleScreen } from '../examples/SampleScreen'
import { useMenu } from '../menu/useMenu'
import { BottomModalView } from './BottomModalView'
import { BottomModalWrapper } from './BottomModalWrapper'

const districts = Array.from({ length: 40 }, (_, index) => `District ${index + 1}`)

function Districts({ rows }: { rows: number }) {
  const [isVisible, setVisible] = useState(false)
  const hide = () => setVisible(false)
  return (
    <>
      <Button title={{ name: `${rows} districts` }} onPress={() => setVisible(true)} />
      <BottomModalView title="เลือกเขตที่อยู่ใกล้สถานีรถไฟฟ้า" isVisible={isVisible} onClosePress={hide} onDismiss={hide}>
        {districts.slice(0, rows).map(name => (
          <Text key={name} role="button" style={{ paddingVertical: 8 }} onPress={hide}>
            {name}
          </Text>
        ))}
      </BottomModalView>
    </>
  )
}

function Actions() {
  const { appState } = useStore()
  const toast = useGlobalToast()
  const menu = useMenu()
  const [isOpen, setOpen] = useState(false)
  const [isSure, setSure] = useState(false)
  const hide = () => setOpen(false)

  const load = (isLoading: boolean) =>
    runInAction(() => {
      appState.isLoading = isLoading
    })
  const wait = () => {
    load(true)
    setTimeout(() => load(false), 4000)
  }
  return (
    <>
      <Button title={{ name: 'Actions' }} onPress={() => setOpen(true)} />
      <BottomModalWrapper
        isVisible={isOpen}
        onDismiss={hide}
        contentStyle={{ padding: 16, gap: 8, backgroundColor: 'white' }}
      >
        <Button title={{ name: 'Toast' }} onPress={() => toast.show({ message: 'Listing saved' })} />
        <Button title={{ name: 'Loader' }} onPress={wait} />
        <Button title={{ name: 'Menu' }} onPress={() => menu.show({ items: [{ title: 'Call the owner' }] })} />
        <Button title={{ name: 'Delete' }} onPress={() => setSure(true)} />
      </BottomModalWrapper>
      <BottomModalView
        title="Delete this listing?"
        isVisible={isSure}
        onClosePress={() => setSure(false)}
        onDismiss={() => setSure(false)}
      >
        <Text>It cannot be brought back.</Text>
      </BottomModalView>
    </>
  )
}

export default examples('Kit: bottom modals', { kelvaro: { Button } }, () => ({
  Sheets: (
    <SampleScreen>
      <Districts rows={3} />
      <Districts rows={40} />
      <Actions />
    </SampleScreen>
  )
}))
