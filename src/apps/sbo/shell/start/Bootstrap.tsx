import { useApolloClient } from '@apollo/client/react'
import { migrateAgentId } from '@core/host-bridge/hostBridge'
import { late } from '@vimble/foundation/late'
import { Surface, Text } from '@vimble/packages/core'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { readSignIn } from '../../base/sign-in/storedSignIn'
import { KEY } from '../../base/storage/KEY'
import { records } from '../../base/storage/records'
import { USER_QUERY } from '../../base/user/USER_QUERY'
import { userRecordOf } from '../../base/user/UserRecord'
import type { SignedInProps } from '../SignedInApp'
import { FeatureToggle } from './FeatureToggle'
import { formatReference } from './formatReference'
import { REFERENCES_QUERY } from './REFERENCES_QUERY'

const SignedInApp = late(async () => (await import('../SignedInApp')).SignedInApp)

/** The first screen of the flavour: it finds out who is signed in. */
export function Bootstrap() {
  const client = useApolloClient()
  const [signedIn, setSignedIn] = useState<SignedInProps>()

  useEffect(() => {
    const begin = async () => {
      if (!(await readSignIn())) return
      const [{ data: found }, { data: lists }, flags] = await Promise.all([
        client.query({ query: USER_QUERY }),
        client.query({ query: REFERENCES_QUERY }),
        FeatureToggle().catch(() => ({}))
      ])
      if (!found?.viewer) return
      migrateAgentId(String(found.viewer.id))
      await records.setItem(KEY.user, found.viewer)
      setSignedIn({ user: userRecordOf(found.viewer), flags, appData: lists && formatReference(lists) })
    }
    begin().catch(() => undefined)
  }, [client])

  if (signedIn) return <SignedInApp {...signedIn} />
  return (
    <Surface style={styles.screen}>
      <Text typography="title/s">Sembrio</Text>
      <Text typography="body/s">Malaysia</Text>
    </Surface>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 } })
