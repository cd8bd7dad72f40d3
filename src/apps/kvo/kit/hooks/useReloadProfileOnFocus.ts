import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useStore } from '../../stores/StoreProvider'

export function useReloadProfileOnFocus() {
  const { auth, profile } = useStore()
  const agentId = auth.data?.user.agentId
  useFocusEffect(
    useCallback(() => {
      if (agentId && !profile.isLoading) void profile.fetchProfile({ agentId })
    }, [profile, agentId])
  )
}
