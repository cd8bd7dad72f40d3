import { Surface, Text } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { noCondo } from '../../../kit/images/emptyStates'
import { StyleType, useStyles } from '../../../kit/insights/useStyles'
import { useStore } from '../../../stores/StoreProvider'
import { getFallbackImage } from '../data/getFallbackImage'

/** Shows the project's photo and address, so that the agent can check that it is the right one. */
export const ConfirmAddressImage = observer(() => {
  const { projectDetails: project } = useStore().unitInsightsData
  const styles = useStyles(StyleType.UnitInsight)
  const photo = project?.media?.photos?.[0]?.V550
  const address = (
    <View style={styles.addressContainer}>
      <Text typography="label/s">{`${project?.name ?? ''},`}</Text>
      <Text typography="label/s">{project?.addresses?.[0]?.street_name ?? ''}</Text>
      <Text typography="body/xs" color="text/active/secondary">
        {project?.unit_types?.[0]?.property_type?.property_type?.name ?? ''}
      </Text>
    </View>
  )
  return (
    <Surface borderRadius="large" borderWidth={1} borderColor="border/active/secondary" style={styles.imageContainer}>
      {!photo && address}
      <View style={photo ? styles.mainImageContainer : [styles.mainNoImageContainer, styles.noImageContainer]}>
        <Image
          source={photo ? { uri: photo } : getFallbackImage(project?.property_type_group) || noCondo}
          contentFit={photo ? 'cover' : 'contain'}
          style={localStyles.picture}
        />
      </View>
      {photo && address}
    </Surface>
  )
})

const localStyles = StyleSheet.create({ picture: { width: '100%', height: '100%', borderRadius: 8 } })
