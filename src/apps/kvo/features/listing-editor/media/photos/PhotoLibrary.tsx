import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { MediaClass } from '../../../../base/constants/media'
import { MANAGE_LIBRARY } from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import { PropertyPhoto } from '../../../../kit/listing/PropertyPhoto'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { getListingTitle } from '../../../../stores/ad-products/listingFacts'
import { useStore } from '../../../../stores/StoreProvider'
import { TextLink } from '../TextLink'
import { libraryStyles } from './libraryStyles'
import { PhotoGrid } from './PhotoGrid'
import { useLibraryChange } from './useLibraryChange'

/** Photos that the listing uses from its project's library. */
export const PhotoLibrary = observer(function PhotoLibrary() {
  const navigation = useNavigation<ScreenNavigation>()
  const { editListing: editor, appState } = useStore()
  const { formatMessage } = useLocalize()
  const { editListingMedia: styles } = useTheme()
  const { change } = useLibraryChange()
  const { mediaDetailScreen: step } = editor
  const propertyId = editor.pick(({ property }) => property?.id)
  const title = editor.pick(listing => getListingTitle(listing, appState.locale) || listing.property?.name)
  useEffect(() => {
    void step.fetchLibraryMedia({ property: { id: propertyId } }, MediaClass.Pphotos)
  }, [step, propertyId])

  // If the agent has just chosen another project, the listing has no selection of photos yet, so show all of them.
  const photos = editor.pick(({ media }) => media?.property) ?? [...step.ourLibraryPhotos.values()]
  // Keep the section visible after the agent has removed all photos, so that they can be added back.
  const isOurLibraryPhotosVisible = photos.length > 0 || step.ourLibraryPhotos.size > 0
  if (!isOurLibraryPhotosVisible) return null

  const excludeOurLibraryPhoto = ({ id }: { id: number }) =>
    change(media => ({
      excluded: [...(media.excluded ?? []), id],
      property: (media.property ?? photos).filter(photo => photo.id !== id)
    }))
  const headerTitle = formatMessage({ id: 'edit_listings.our_library_photo_title' })
  return (
    <View style={libraryStyles.block}>
      <Text id="media-our-library-photo-title" type={Text.types.SubText2} style={styles.title}>
        {headerTitle}
      </Text>
      <Text id="media-our-library-photo-description" type={Text.types.Caption} style={styles.description}>
        {formatMessage({ id: 'edit_listings.our_library_photo_description' }, { amount: photos.length, title })}
      </Text>
      <PhotoGrid
        items={photos}
        renderItem={photo => <PropertyPhoto id="property-photo" photo={photo} onDeletePress={excludeOurLibraryPhoto} />}
      />
      <TextLink
        id="property-photo-manage-photos-cta"
        title={formatMessage({ id: 'edit_listings.manage_photos' })}
        onPress={() => navigation.navigate(MANAGE_LIBRARY, { mediaClass: MediaClass.Pphotos, headerTitle })}
      />
    </View>
  )
})
