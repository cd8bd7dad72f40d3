import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { type FullScreenLoadingController, fullScreenLoadingContext } from '../../base/contexts/useFullScreenLoading'
import { Loader } from '../../kit/Loader'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import { useOverlay } from './useOverlay'

/** Covers the screens with a loader during long operations. */
export function FullScreenLoading({ children }: { children?: ReactNode }) {
  const [content, { show, close }] = useOverlay<{ loadingText?: string }>()
  const [controller] = useState<FullScreenLoadingController>({ show, dismiss: close })
  return (
    <fullScreenLoadingContext.Provider value={controller}>
      {children}
      {content && <Cover {...content} />}
    </fullScreenLoadingContext.Provider>
  )
}

function Cover({ loadingText }: { loadingText?: string }) {
  const { fullScreenLoading } = useTheme()
  return (
    <View style={fullScreenLoading.root}>
      <View style={fullScreenLoading.container}>
        <View role="status" style={fullScreenLoading.loaderBox}>
          <Loader size="large" color="white" />
          {loadingText ? (
            <Text type={Text.types.Caption} style={fullScreenLoading.text}>
              {loadingText}
            </Text>
          ) : null}
        </View>
      </View>
    </View>
  )
}
