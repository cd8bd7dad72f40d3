import type { Glyph } from '@vimble/icon/Glyph'
import { EditPencilWriteOutline } from '@vimble/icons/EditPencilWriteOutline'
import { ImagePhotoPictureOutline } from '@vimble/icons/ImagePhotoPictureOutline'
import { Images1PhotosPicturesShotOutline } from '@vimble/icons/Images1PhotosPicturesShotOutline'
import { InfoCircleTooltipOutline } from '@vimble/icons/InfoCircleTooltipOutline'
import { VideoClipFilmMovieOutline } from '@vimble/icons/VideoClipFilmMovieOutline'
import { useVimble } from '@vimble/packages/agent-profile'
import { useAtomValue } from 'jotai'
import { View } from 'react-native'
import { hasScreen } from '../../navigation/lazyScreens'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { IconWithText } from '../../parts/IconWithText'
import { VimbleBottomModalWrapper } from '../../parts/VimbleBottomModalWrapper'
import { agentProfileAtom, carouselMediaAtom } from '../../state/profileAtoms'
import { type TextKey, useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { useCreateSlideshow } from '../flows/useCreateSlideshow'
import { useEditSlideshow } from '../flows/useEditSlideshow'
import { useImagePreview } from '../flows/useImagePreview'
import { useVideoPreview } from '../flows/useVideoPreview'
import { useCoverMediaData } from '../useCoverMediaData'

interface Row {
  title: TextKey
  icon: Glyph
  /** Screens that the option needs. The option is hidden if one doesn't exist. */
  screens: Screen[]
  onPress: () => void
  isLocked?: boolean
}

interface CoverMenuProps {
  isVisible: boolean
  onClose: () => void
}

export function CoverMenu({ isVisible, onClose }: CoverMenuProps) {
  const t = useAgentsTranslation()
  const { spacing } = useVimble()
  const rows = useRows(onClose)
  return (
    <VimbleBottomModalWrapper
      isVisible={isVisible}
      id="cover-menu"
      title={t('cover_menu_title')}
      onClosePress={onClose}
    >
      <View style={{ gap: spacing('x6') }}>
        {rows
          .filter(({ screens }) => screens.every(hasScreen))
          .map(({ title, icon, onPress, isLocked }) => (
            <IconWithText
              key={title}
              testID={title}
              icon={icon}
              value={t(title)}
              aria-label={isLocked ? t('section_locked', { title: t(title) }) : undefined}
              isLocked={isLocked}
              onPress={onPress}
            />
          ))}
      </View>
    </VimbleBottomModalWrapper>
  )
}

function useRows(onClose: () => void): Row[] {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const cover = useCoverMediaData(useAtomValue(carouselMediaAtom))
  const { pickImage, handleEditPhoto } = useImagePreview(onClose)
  const { handleCreateSlideshow } = useCreateSlideshow(onClose)
  const { handleEditSlideshow } = useEditSlideshow(onClose)
  const { handleAddVideo, handleEditVideo, handleEditPersonalVideoLink } = useVideoPreview(onClose)

  const isLocked = useAtomValue(agentProfileAtom)?.shouldShowBackgroundSlideshowEdit !== true
  const upgrade = () => {
    onClose()
    navigation.navigate(Screen.PackUpgrade, { feature: t('cover_slideshow') })
  }
  // Open the picker first, because browsers only allow that right after a press. Then close the menu, which would cover
  // the picker on phones.
  const pickThenClose = (pick: () => unknown) => () => {
    pick()
    onClose()
  }
  const slideshow = (title: TextKey, icon: Glyph, onPress: () => void): Row => ({
    title,
    icon,
    isLocked,
    screens: [isLocked ? Screen.PackUpgrade : Screen.SlideshowPreview],
    onPress: isLocked ? upgrade : onPress
  })

  const editRows: Row[] = []
  if (cover.hasSlideshow) editRows.push(slideshow('cover_edit_slideshow', EditPencilWriteOutline, handleEditSlideshow))
  if (cover.hasImage) {
    const screens = [Screen.ImagePreview]
    editRows.push({ title: 'cover_edit_photo', icon: EditPencilWriteOutline, screens, onPress: handleEditPhoto })
  }
  if (cover.hasVideo) {
    const onPress = cover.isPersonalVideoLink ? handleEditPersonalVideoLink : handleEditVideo
    editRows.push({ title: 'cover_edit_video', icon: EditPencilWriteOutline, screens: [Screen.VideoPreview], onPress })
  }
  // If a new photo or video would replace a slideshow, use labels that say so.
  const [photo, video]: TextKey[] = cover.hasSlideshow
    ? ['cover_slideshow_to_photo', 'cover_slideshow_to_video']
    : [cover.hasImage ? 'cover_new_photo' : 'cover_add_photo', cover.hasVideo ? 'cover_new_video' : 'cover_add_video']
  return [
    ...editRows,
    {
      title: photo!,
      icon: ImagePhotoPictureOutline,
      screens: [Screen.CropImage, Screen.ImagePreview],
      onPress: pickThenClose(pickImage)
    },
    {
      title: video!,
      icon: VideoClipFilmMovieOutline,
      screens: [Screen.AddBackgroundVideo, Screen.VideoPreview],
      onPress: handleAddVideo
    },
    slideshow(
      cover.hasSlideshow ? 'cover_new_slideshow' : 'cover_create_slideshow',
      Images1PhotosPicturesShotOutline,
      pickThenClose(handleCreateSlideshow)
    ),
    {
      title: 'content_media_guidelines_title',
      icon: InfoCircleTooltipOutline,
      screens: [Screen.ContentMediaGuidelines],
      onPress: () => {
        onClose()
        navigation.navigate(Screen.ContentMediaGuidelines, { title: t('content_media_guidelines_title') })
      }
    }
  ]
}
