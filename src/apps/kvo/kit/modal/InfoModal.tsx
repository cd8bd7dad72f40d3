import { injectViewId } from '@platform/react/injectViewId'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import type { ComponentType } from 'react'
import { StyleSheet, type TextStyle } from 'react-native'
import { BottomModalView } from '../bottom-sheet/BottomModalView'

export interface InfoModalContent {
  cardTitle?: string
  /** Bundled image, URL or component. */
  image?: number | string | { uri: string } | ComponentType
  title?: string
  description: string
}

interface InfoModalProps extends InfoModalContent {
  visible: boolean
  textAlign?: TextStyle['textAlign']
  hideBottomModal: () => void
}

/** Bottom sheet with an explanation and an optional image. */
export function InfoModal({
  cardTitle = '',
  image: Picture,
  title,
  description,
  visible,
  textAlign = 'center',
  hideBottomModal
}: InfoModalProps) {
  const { spacing } = useVimble()
  return (
    <BottomModalView
      {...injectViewId('lead-details-info-modal')}
      title={cardTitle}
      isVisible={visible}
      onClosePress={hideBottomModal}
      onDismiss={hideBottomModal}
    >
      {Picture ? (
        <Surface
          {...injectViewId('lead-details-info-modal-content-image')}
          borderRadius="medium"
          style={[styles.picture, { marginBottom: spacing('x4') }]}
        >
          {typeof Picture === 'function' ? (
            <Picture />
          ) : (
            <Image source={Picture} contentFit="contain" style={StyleSheet.absoluteFill} />
          )}
        </Surface>
      ) : null}
      {title ? (
        <Text
          {...injectViewId('lead-details-info-modal-content-title')}
          typography="label/l"
          numberOfLines={2}
          style={{ textAlign }}
        >
          {title}
        </Text>
      ) : null}
      <Text
        {...injectViewId('lead-details-info-modal-content-body')}
        typography="body/s"
        style={{ textAlign, marginTop: Picture ? spacing('x2') : 0 }}
      >
        {description}
      </Text>
    </BottomModalView>
  )
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    maxWidth: 328,
    maxHeight: 192,
    aspectRatio: 328 / 192,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center'
  }
})
