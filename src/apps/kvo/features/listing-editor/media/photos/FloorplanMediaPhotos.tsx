import { useNavigation } from '@react-navigation/native'
import { Image } from '@vimble/packages/kelvaro/Image'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { isSG } from '../../../../base/constants/build'
import { MediaClass } from '../../../../base/constants/media'
import { MANAGE_LIBRARY } from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../../base/navigation/Routes'
import { emptyState } from '../../../../kit/images/emptyStates'
import { PropertyPhoto } from '../../../../kit/listing/PropertyPhoto'
import { Text } from '../../../../kit/text/Text'
import { useTheme } from '../../../../kit/theme'
import { useStore } from '../../../../stores/StoreProvider'
import type { FloorPlanRecord } from '../../record/ListingRecord'
import { useShowSaveError } from '../../stack/useShowSaveError'
import { TextLink } from '../TextLink'
import { libraryStyles } from './libraryStyles'

/** Shows the floor plans that the listing uses from its project's library. Only Singapore's projects have them. */
export const FloorplanMediaPhotos = observer(function FloorplanMediaPhotos() {
  const navigation = useNavigation<ScreenNavigation>()
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const showSaveError = useShowSaveError()
  const { editListingMedia: themeStyles, colors } = useTheme()
  const { mediaDetailScreen: step } = editor
  const propertyId = editor.pick(({ property }) => property?.id)
  useEffect(() => {
    void step.fetchLibraryFloorPlan(propertyId)
  }, [step, propertyId])
  const plans = editor.pick(({ media }) => media?.propertyFloorplans) ?? []
  if (!isSG || (plans.length === 0 && step.ourLibraryFloorPlan.size === 0)) return null

  const remove = (plan: FloorPlanRecord) => editor.deleteFloorplanLibraryPhoto(plan, showSaveError)
  const headerTitle = formatMessage({ id: 'edit_listings.our_library_floor_plan_title' })
  return (
    <View style={libraryStyles.block}>
      <Text type={Text.types.SubText2} style={themeStyles.title}>
        {headerTitle}
      </Text>
      <Text type={Text.types.Caption} style={themeStyles.description}>
        {formatMessage({ id: 'edit_listings.our_library_floor_plan_description' })}
      </Text>
      {plans.length > 0 ? (
        <View style={libraryStyles.grid}>
          {plans.map(plan => (
            <View key={plan.id} style={libraryStyles.half}>
              <PropertyPhoto
                id="library-floor-plan"
                photo={{ ...plan, V550: plan.V550 ?? plan.url }}
                onDeletePress={remove}
              />
            </View>
          ))}
        </View>
      ) : (
        <View style={[styles.empty, { borderColor: colors.border }]}>
          <Image source={emptyState} contentFit="contain" style={styles.picture} />
          <Text type={Text.types.Caption} style={styles.text}>
            {formatMessage({ id: 'edit_listings.no_library_floor_plans' })}
          </Text>
        </View>
      )}
      <TextLink
        id="manage-floor-plans-cta"
        title={formatMessage({ id: 'edit_listings.manage_floor_plans' })}
        onPress={() => navigation.navigate(MANAGE_LIBRARY, { mediaClass: MediaClass.UploadedFloorPlan, headerTitle })}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  empty: { alignItems: 'center', rowGap: 8, borderWidth: 1, borderRadius: 8, padding: 16 },
  picture: { width: 96, height: 72 },
  text: { textAlign: 'center' }
})
