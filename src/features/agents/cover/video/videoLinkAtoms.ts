import { atom } from 'jotai'
import type { TextKey } from '../../texts/useAgentsTranslation'
import { isValidVideoUrl } from '../media/videoLinks'

const linkAtom = atom('')

/** What the service has said of the link. */
export const remoteVideoLinkErrorAtom = atom<TextKey | ''>('')

/** As it was typed. Another link has not been judged yet. */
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
