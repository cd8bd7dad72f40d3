import { useProfileEvents } from '../../useProfileEvents'

type Button =
  | 'add_background_photo'
  | 'edit_background_photo'
  | 'add_background_video'
  | 'edit_background_video'
  | 'create_slideshow'
  | 'edit_slideshow'

/** Tracks which option for changing the cover the agent selects. */
export function useTrackCoverMedia() {
  const report = useProfileEvents()
  return (button: Button) => report('click_update_background_media_option', { button })
}
