import { disturbed } from '@sandbox/testing/disturbed'
import { inDoubt, onProfile, profileDesk } from '@sandbox/testing/profileDesk'
import {
  changeDescriptionActionAtom,
  doubtPitchAtom,
  dropPitchDraftAtom,
  isSaveDisabledAtom,
  saveSellerPitchAtoms,
  toggleSellerPitchAtoms
} from './sellerPitchAtoms'

disturbed(
  'text',
  onProfile(
    async ({ store, send }) => {
      // It can be pressed unless the text is saved.
      if (store.get(isSaveDisabledAtom)) return
      await send(saveSellerPitchAtoms).catch(inDoubt(() => store.set(doubtPitchAtom)))
      store.set(dropPitchDraftAtom)
    },
    ['PATCH /marketplace-bff/bff/agent/agent-profile/sell-with-me #1: late by 40 s'],
    {
      async begin(sandbox) {
        const desk = await profileDesk(sandbox)
        desk.store.set(changeDescriptionActionAtom, 'I sell within weeks')
        return desk
      }
    }
  )
)

disturbed(
  'switch',
  onProfile(
    ({ send }) => send(toggleSellerPitchAtoms, false),
    ['PATCH /marketplace-bff/bff/agent/agent-profile/sell-with-me #1: done, but not answered']
  )
)
