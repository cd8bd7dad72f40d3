import { injectViewId } from '@platform/react/injectViewId'
import { type ReactNode, useMemo, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type MediaModalRow, mediaModalContext } from '../../base/contexts/useMediaScreenModal'
import { SheetFrame } from '../bottom-sheet/SheetFrame'
import { IconDorvelle } from '../icons/IconDorvelle'
import { Touchable } from '../press/Touchable'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

/** Provides a menu in a bottom sheet, for example with the ways to add a photo. */
export function MediaModalProvider({ children }: { children: ReactNode }) {
  const { bottomSheet, mediaMenu: styles } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const [modalData, setModalData] = useState<MediaModalRow[]>([])
  const [isModalVisible, setModalVisible] = useState(false)
  const [isMounted, setMounted] = useState(false)
  const menu = useMemo(
    () => ({
      show: (rows: MediaModalRow[]) => {
        setModalData(rows)
        setModalVisible(true)
        setMounted(true)
      },
      close: () => setModalVisible(false)
    }),
    []
  )
  return (
    <mediaModalContext.Provider value={menu}>
      {children}
      {isMounted && (
        <SheetFrame
          isVisible={isModalVisible}
          backdropOpacity={0.3}
          estimatedHeight={200}
          onPressOutside={menu.close}
          onBack={menu.close}
          onHidden={() => setMounted(false)}
        >
          <View
            {...injectViewId('media-screen-modal')}
            style={[bottomSheet.container, styles.panel, { paddingBottom: bottom + 8 }]}
          >
            {modalData.map(({ title, onPress, withArrow }) => (
              <Touchable key={title} role="menuitem" style={styles.row} onPress={onPress}>
                <Text type={Text.types.BodyRegular1} style={styles.title}>
                  {title}
                </Text>
                {withArrow && <IconDorvelle name={IconDorvelle.icons.ChevronRight} style={styles.arrow} />}
              </Touchable>
            ))}
          </View>
        </SheetFrame>
      )}
    </mediaModalContext.Provider>
  )
}
