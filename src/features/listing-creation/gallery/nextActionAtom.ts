import { atom } from 'jotai'
import { draftFieldFamily } from '../flow/draftAtoms'
import { listingIdParamAtom } from '../flow/routeAtoms'
import { galleryModuleValidationAtom } from './validationAtoms'

const hasPressedNextAtom = atom(false)

/** A new listing shows errors after the first Next, an existing one immediately. */
export const showGalleryValidationErrorAtom = atom(
  get =>
    get(hasPressedNextAtom) || (get(listingIdParamAtom) !== undefined && get(draftFieldFamily('statusCode')) !== null)
)

/** What Next will do if the agent agrees to go on with suspended photos. Null while they aren't being asked. */
export const suspendedImagesModalAtom = atom<{ proceed: () => void } | null>(null)

/** Goes on if buyers can see enough photos. If others are suspended, asks the agent first. */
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
