import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { ArrowLeftOutline } from '@vimble/icons/ArrowLeftOutline'
import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Loader } from '../../../kit/Loader'
import { NewServerErrorView } from '../../../kit/message/NewServerErrorView'
import { NavBar } from '../../../kit/nav-bar/NavBar'
import { useStore } from '../../../stores/StoreProvider'

interface LabelsPageProps {
  id: string
  title: string
  /** Content fixed to the bottom of the page. */
  footer?: ReactNode
  children: ReactNode
}

/** Layout of the label screens. Shows the content once the labels have loaded. */
export const LabelsPage = observer(({ id, title, footer, children }: LabelsPageProps) => {
  const { labels, fetchInfo, fetchLabels } = useStore().leadLabels
  const { spacing } = useVimble()
  const { bottom } = useSafeAreaInsets()
  const navigation = useNavigation()
  const onLayout = useFooterLayout()
  const hasLoaded = labels.length > 0 || (fetchInfo.loaded && !fetchInfo.error)
  return (
    <Surface {...injectViewId(id)} backgroundColor="fill/neutral/secondary" style={styles.page}>
      <NavBar
        type="title-caption"
        safeArea
        title={title}
        titleTypography="label/m"
        leftIcon={ArrowLeftOutline}
        onLeftIconPress={navigation.goBack}
        borderBottomWidth={1}
      />
      {!hasLoaded && fetchInfo.error ? <NewServerErrorView onPressTryAgain={() => void fetchLabels()} /> : null}
      {!hasLoaded && !fetchInfo.error ? <Loader id="labels-loader" style={styles.loader} /> : null}
      {hasLoaded && (
        <>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x4') }}
          >
            {children}
            <SnackbarSpacer />
          </ScrollView>
          <View onLayout={onLayout} style={{ paddingBottom: bottom }}>
            {footer}
          </View>
        </>
      )}
    </Surface>
  )
})

const styles = StyleSheet.create({ page: { flex: 1 }, loader: { flex: 1 } })
