import { atom } from 'jotai'
import type { TextKey } from '../../texts/useAgentsTranslation'
import { isValidVideoUrl } from '../media/videoLinks'

const linkAtom = atom('')

/** The service's verdict on the link. */
export const remoteVideoLinkErrorAtom = atom<TextKey | ''>('')

/** The link as typed. Changing it clears the service's verdict. */
export const videoLinkAtom = atom(
  get => get(linkAtom),
  (_get, set, link: string) => {
    set(linkAtom, link)
    set(remoteVideoLinkErrorAtom, '')
  }
)

export const videoLinkErrorAtom = atom(
  (get): TextKey | '' => get(remoteVideoLinkErrorAtom) || (isValidVideoUrl(get(linkAtom)) ? '' : 'link_error')
)
