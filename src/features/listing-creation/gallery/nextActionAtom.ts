import { atom } from 'jotai'
import { draftFieldFamily } from '../flow/draftAtoms'
import { listingIdParamAtom } from '../flow/routeAtoms'
import { galleryModuleValidationAtom } from './validationAtoms'

const hasPressedNextAtom = atom(false)

/** A new listing shows what it lacks after the first Next, one that is edited at once. */
export const showGalleryValidationErrorAtom = atom(
  get =>
    get(hasPressedNextAtom) || (get(listingIdParamAtom) !== undefined && get(draftFieldFamily('statusCode')) !== null)
)

/** What Next would do, while the agent is asked whether to go on with suspended photos. */
export const suspendedImagesModalAtom = atom<{ proceed: () => void } | null>(null)

/** Next goes on when buyers will see enough photos, and asks first when there are some that they will not see. */
export const nextActionAtom = atom(null, (get, set, proceed?: () => void) => {
  if (!proceed) return
  set(hasPressedNextAtom, true)
  const { isValid, suspendedImages } = get(galleryModuleValidationAtom)
  if (!isValid) return
  if (suspendedImages > 0) set(suspendedImagesModalAtom, { proceed })
  else proceed()
})

/** Whether the gallery keeps the listing from being posted. */
export const nextActionResultAtom = atom(get => !get(galleryModuleValidationAtom).isValid)
