import { observer } from 'mobx-react-lite'
import { type ReactNode, useCallback, useEffect, useState } from 'react'
import { LoadingContent } from '../../kit/LoadingContent'
import { LoadFailure } from '../../kit/message/LoadFailure'
import { useStore } from '../../stores/StoreProvider'

/** Renders `children` once the agent's profile has been reloaded, because the stored profile may be outdated. */
export const ProfileLoader = observer(({ children }: { children: ReactNode }) => {
  const { auth, profile } = useStore()
  const [hasFailed, setFailed] = useState(false)
  const agentId = auth.data?.user.agentId
  const load = useCallback(() => {
    setFailed(false)
    void profile.fetchProfile({ agentId }, undefined, () => setFailed(true))
  }, [profile, agentId])
  useEffect(load, [load])
  if (profile.isUpToDate) return children
  if (!hasFailed || profile.isLoading) return <LoadingContent id="profile-loader" withTitle={false} />
  return <LoadFailure testID="profile-failure" text="editprofile.load_failed" onRetry={load} />
})
