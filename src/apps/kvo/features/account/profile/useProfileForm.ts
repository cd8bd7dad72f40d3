import { isDefinitiveFailure } from '@core/network/isDefinitiveFailure'
import { hasArrived } from '@core/network/unconfirmedSave'
import { reaction, toJS } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { NO_INTERNET_ERROR } from '../../../base/constants/network'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { isOutcomeUnknown } from '../../../base/network/RequestError'
import type { TextId } from '../../../base/texts/Texts'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { change } from '../../../stores/change'
import type { ProfileData } from '../../../stores/Profile'
import { useStore } from '../../../stores/StoreProvider'
import { ClonedProfileManager } from './ClonedProfileManager'
import { hasProfileChanged, profileUpdate } from './profileUpdate'
import { UpdateProfileNetworkModule } from './UpdateProfileNetworkModule'

/** Holds and saves the agent's changes to their profile. Use in observers only. */
export function useProfileForm() {
  const store = useStore()
  const { auth, profile } = store
  const { formatMessage } = useLocalize()
  const tell = useShowSnackbar()
  const [copy] = useState(() => new ClonedProfileManager(profile.profileData))
  const [requests] = useState(() => new UpdateProfileNetworkModule(store))
  const [isSaving, setSaving] = useState(false)
  useEffect(() => reaction(() => profile.profileData, copy.follow, { fireImmediately: true }), [profile, copy])

  // A change that was sent without a response and then undone has to be sent again.
  const isChanged = copy.unanswered.length > 0 || hasProfileChanged(copy.profile, profile.profileData)

  /** Blocks a second press before `isSaving` has updated. */
  const isBusy = useRef(false)
  const save = async () => {
    if (isBusy.current || !isChanged) return
    isBusy.current = true
    const { signInCount } = auth
    const agentId = auth.data?.user.agentId
    const end = (text: TextId) => {
      isBusy.current = false
      setSaving(false)
      tell(formatMessage({ id: text }))
    }

    setSaving(true)
    // Load the profile first: the whole record is sent, and may have been changed elsewhere.
    let fault: unknown
    const isFresh = await profile.fetchProfile({ agentId }, undefined, error => {
      fault = error
    })
    if (signInCount !== auth.signInCount) return
    if (!isFresh) return end(fault === NO_INTERNET_ERROR ? 'editprofile.offline' : 'editprofile.not_saved')
    copy.follow(profile.profileData)

    const read = profile.profileData
    const before = profileUpdate(read)
    // Copied, because the agent may continue to edit.
    const edited = toJS(copy.profile)
    const sent = profileUpdate(edited)
    const accept = () => {
      copy.unanswered = []
      // Show the saved profile even if it can't be loaded again.
      change(profile, { profileData: withChanges(profile.profileData, edited) })
      end('editprofile.saved')
      void profile.fetchProfile({ agentId })
    }
    await requests.updateAgentProfile(sent, accept, async error => {
      if (error === NO_INTERNET_ERROR) return end('editprofile.offline')
      if (!isOutcomeUnknown(error))
        return end(isDefinitiveFailure(error) ? 'editprofile.refused' : 'editprofile.not_saved')
      const isRead = await profile.fetchProfile({ agentId })
      if (signInCount !== auth.signInCount) return
      const found = profileUpdate(profile.profileData)
      if (isRead && hasArrived(before, sent, found, copy.unanswered)) return accept()
      // The profile hasn't changed yet, but the update may still arrive.
      copy.unanswered = [...copy.unanswered, { before, sent, read, typed: edited }]
      end('editprofile.outcome_unknown')
    })
  }
  return { copy, isChanged, isSaving, save }
}

function withChanges(saved: ProfileData, { description, website, jobTitle, agency, webUser }: ProfileData) {
  const { person, ...others } = saved.webUser ?? {}
  const contactInformation = webUser?.person?.contactInformation
  const changes: ProfileData = { description, website, jobTitle, agency }
  const next: ProfileData = { ...saved, ...changes, webUser: { ...others, person: { ...person, contactInformation } } }
  return JSON.parse(JSON.stringify(next)) as ProfileData
}
