import { atom } from 'jotai'
import type { TextKey } from '../../texts/useAgentsTranslation'
import { isValidVideoUrl } from '../media/videoLinks'

const linkAtom = atom('')

/** Error for a link that the service can't play. Empty if there is none. */
export const remoteVideoLinkErrorAtom = atom<TextKey | ''>('')

/** The link as typed. Changing the link clears the service's error. */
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
