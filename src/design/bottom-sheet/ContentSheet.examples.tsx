import { useId, useState } from 'react'
import { examples } from '../catalogue/Examples'
import { Text } from '../packages/core'
import * as insights from '../packages/insights/Button'
import { Modal } from '../packages/shared-features/Modal'
import { ContentSheet } from './ContentSheet'

const orders = Array.from({ length: 40 }, (_, index) => `Order ${index + 1}`)

export default examples('Content sheet', { insights }, ({ Button }) => {
  const Sheet = ({ rows, scrollable }: { rows: number; scrollable?: boolean }) => {
    const [isVisible, setVisible] = useState(false)
    const [visits, setVisits] = useState(0)
    const titleID = useId()
    const hide = () => setVisible(false)
    return (
      <>
        <Button type="secondary" size="medium" onPress={() => setVisible(true)}>
          <Button.Text>Sort by</Button.Text>
        </Button>
        <Text typography="caption/xs">Gone {visits} times</Text>
        <ContentSheet
          isVisible={isVisible}
          titleID={titleID}
          scrollable={scrollable}
          onDismiss={hide}
          onHidden={() => setVisits(visits + 1)}
        >
          <Modal>
            <Modal.Header>
              <Modal.Header.Title nativeID={titleID}>Sort by</Modal.Header.Title>
              <Modal.Header.Button onPress={hide} />
            </Modal.Header>
            <Modal.Body style={{ gap: 16 }}>
              {orders.slice(0, rows).map(order => (
                <Text key={order} role="button" onPress={hide}>
                  {order}
                </Text>
              ))}
            </Modal.Body>
          </Modal>
        </ContentSheet>
      </>
    )
  }
  return {
    'As high as its content': () => <Sheet rows={4} />,
    'Higher than the window': () => <Sheet rows={40} scrollable />
  }
})
