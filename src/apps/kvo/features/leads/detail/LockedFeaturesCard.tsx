import { injectViewId } from '@platform/react/injectViewId'
import { Divider, Text } from '@vimble/packages/kelvaro'
import { Alert } from '@vimble/packages/kelvaro/Alert'
import { Button } from '@vimble/packages/kelvaro/Button'
import { StyleSheet } from 'react-native'
import { LDM_ENTITLEMENT_LABEL_MAP } from '../../../base/constants/entitlementTexts'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Lock } from '../../../kit/icons/Lock'
import { openHelp } from '../openHelp'

interface LockedFeaturesCardProps {
  /** Keys of the lead-management features that the agent can't use. */
  features: readonly string[]
  onCtaPress: () => void
}

const joinNames = (names: readonly string[]) =>
  names.length < 2 ? (names[0] ?? '') : `${names.slice(0, -1).join(', ')} and ${names.at(-1)}`

const id = 'leads-detail-screen-locked-features-card'

/** Lists the features that the agent would get with a larger subscription package. */
export function LockedFeaturesCard({ features, onCtaPress }: LockedFeaturesCardProps) {
  const { formatMessage, locale } = useLocalize()
  const names = features.flatMap(feature => {
    const name = LDM_ENTITLEMENT_LABEL_MAP[feature]
    return name ? formatMessage({ id: name }) : []
  })
  return (
    <>
      <Alert {...injectViewId(id)} color="gray" backgroundColor="surface">
        <Alert.Icon>
          <Lock />
        </Alert.Icon>
        <Alert.Layout>
          <Alert.Layout.Title>{formatMessage({ id: 'leads.convert_more_leads' })}</Alert.Layout.Title>
          <Alert.Layout.BodyText {...injectViewId(`${id}-description`)} numberOfLines={undefined}>
            {formatMessage({ id: 'leads.upgrade_description' }, { features: joinNames(names) })}{' '}
            <Text
              {...injectViewId(`${id}-learn-more`)}
              role="link"
              typography="body/xs"
              underline
              onPress={() => openHelp(locale)}
            >
              {formatMessage({ id: 'common.learn.more' })}
            </Text>
          </Alert.Layout.BodyText>
          <Button {...injectViewId(`${id}-cta`)} type="secondary" small style={styles.button} onPress={onCtaPress}>
            <Button.Text>{formatMessage({ id: 'leads.contact_to_upgrade' })}</Button.Text>
          </Button>
        </Alert.Layout>
      </Alert>
      <Divider />
    </>
  )
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-start', maxWidth: 173 } })
