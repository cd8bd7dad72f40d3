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

/** What Next will do if the agent agrees to continue with suspended photos. Null while no confirmation is needed. */
export const suspendedImagesModalAtom = atom<{ proceed: () => void } | null>(null)

/** Continues if buyers can see enough photos. If others are suspended, asks the agent for confirmation first. */
export const nextActionAtom = atom(null, (get, set, proceed?: () => void) => {
  if (!proceed) return
  set(hasPressedNextAtom, true)
  const { isValid, suspendedImages } = get(galleryModuleValidationAtom)
  if (!isValid) return
  if (suspendedImages > 0) set(suspendedImagesModalAtom, { proceed })
  else proceed()
})

/** Whether the gallery lacks photos for posting the listing. */
export const nextActionResultAtom = atom(get => !get(galleryModuleValidationAtom).isValid)
