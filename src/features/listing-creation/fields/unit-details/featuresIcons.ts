import { BathOutline } from '@vimble/icons/BathOutline'
import { BedOutline } from '@vimble/icons/BedOutline'
import { BuildingOutline } from '@vimble/icons/BuildingOutline'
import { HandymanWrenchOutline } from '@vimble/icons/HandymanWrenchOutline'
import { RoomRoomForRentRoomOnlyOutline } from '@vimble/icons/RoomRoomForRentRoomOnlyOutline'
import { VideoClipFilmMovieOutline } from '@vimble/icons/VideoClipFilmMovieOutline'

/** Icons by the codes of furnishing details and unit features. */
export const featuresIcons: Readonly<Record<string, typeof BedOutline>> = {
  BATHTUB: BathOutline,
  BED: BedOutline,
  CITYVIEW: BuildingOutline,
  MAID: RoomRoomForRentRoomOnlyOutline,
  RENOVATED: HandymanWrenchOutline,
  TV: VideoClipFilmMovieOutline
}
