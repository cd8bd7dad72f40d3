import { atom } from 'jotai'
import { draftFieldFamily } from '../flow/draftAtoms'
import { listingIdParamAtom } from '../flow/routeAtoms'
import { galleryModuleValidationAtom } from './validationAtoms'

const hasPressedNextAtom = atom(false)

/** Whether to show errors: in a new listing after the first press on Next, in an existing one immediately. */
export const showGalleryValidationErrorAtom = atom(
  get =>
    get(hasPressedNextAtom) || (get(listingIdParamAtom) !== undefined && get(draftFieldFamily('statusCode')) !== null)
)

/** Set while the agent has to confirm that they want to continue with suspended photos. `proceed` then continues. */
export const suspendedImagesModalAtom = atom<{ proceed: () => void } | null>(null)

/** Continues if buyers can see enough photos. If some photos are suspended, asks for confirmation first. */
export const nextActionAtom = atom(null, (get, set, proceed?: () => void) => {
  if (!proceed) return
  set(hasPressedNextAtom, true)
  const { isValid, suspendedImages } = get(galleryModuleValidationAtom)
  if (!isValid) return
  if (suspendedImages > 0) set(suspendedImagesModalAtom, { proceed })
  else proceed()
})

/** Whether the gallery has too few photos to post the listing. */
export const nextActionResultAtom = atom(get => !get(galleryModuleValidationAtom).isValid)
