import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { useTheme } from '../../../kit/theme'

interface ResultFrameProps {
  children: ReactNode
  onBackToListingButtonPress: () => void
}

/** Layout for the result of a batch, with a button back to the listings. */
export function ResultFrame({ children, onBackToListingButtonPress }: ResultFrameProps) {
  const { bulkActionResultStyle: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  return (
    <>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
        <SnackbarSpacer />
      </ScrollView>
      <View onLayout={measureFooter} style={[styles.footer, { paddingBottom: 16 + bottom }]}>
        <Button
          id="ad-product-back-to-listings-cta"
          type={Button.types.Bordered}
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'bulk_action.back_to_listings' }) }}
          onPress={onBackToListingButtonPress}
        />
      </View>
    </>
  )
}
