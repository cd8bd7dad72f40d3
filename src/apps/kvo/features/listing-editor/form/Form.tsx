import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { LoadingContent } from '../../../kit/LoadingContent'
import { NewServerErrorView } from '../../../kit/message/NewServerErrorView'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import type { FieldRecord } from '../model/FieldRecord'
import type { Screen } from '../model/Screen'
import { Footer, type FooterProps } from './Footer'
import { FormField } from './FormField'
import { SnackbarSafeFooter } from './SnackbarSafeFooter'

interface FormProps extends Omit<FooterProps, 'id' | 'style' | 'isRightButtonDisabled'> {
  screen: Screen
  containerStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
  withFooter?: boolean
  /** Called once the fields are rendered. */
  onContentLayout?: () => void
  renderFormFieldFooter?: (item: FieldRecord) => ReactNode
  disabled?: boolean
}

/** Renders the fields of a step, once they and the reference data have been loaded. */
export const Form = observer(function Form({
  screen,
  containerStyle,
  contentContainerStyle,
  withFooter = false,
  onContentLayout,
  renderFormFieldFooter,
  disabled,
  ...buttons
}: FormProps) {
  const { editListing, referenceDataUpdater } = useStore()
  const { listingForm: styles } = useTheme()
  const { fields } = editListing.getScreen(screen)
  const isLoaded = fields.length > 0 && referenceDataUpdater.isReferenceDataPresent
  useEffect(() => {
    if (isLoaded) onContentLayout?.()
  }, [isLoaded, onContentLayout])

  if (!isLoaded) {
    return editListing.retry ? (
      <NewServerErrorView onPressTryAgain={editListing.retry} />
    ) : (
      <LoadingContent id="listing-creation-form-loader" withTitle={false} />
    )
  }
  return (
    <View style={containerStyle}>
      <View style={[styles.section, contentContainerStyle]}>
        {fields.map(item => (
          <FormField
            key={item.tag ?? item.field.name ?? item.field.label}
            item={item}
            screen={screen}
            disabled={disabled}
            renderFooter={renderFormFieldFooter?.(item)}
          />
        ))}
      </View>
      {withFooter && (
        <SnackbarSafeFooter>
          <Footer id="listing-creation-form-footer" {...buttons} />
        </SnackbarSafeFooter>
      )}
      {withFooter && <SnackbarSpacer />}
    </View>
  )
})
