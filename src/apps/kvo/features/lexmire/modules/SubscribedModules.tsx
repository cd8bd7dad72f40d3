import { injectViewId } from '@platform/react/injectViewId'
import { Button } from '@vimble/packages/kelvaro/Button'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { SubscribedModule } from '../sign-in/useSubscribedModules'
import { Section } from './Section'
import { SubscribedModuleItem } from './SubscribedModuleItem'

interface SubscribedModulesProps {
  subscribedModules: SubscribedModule[]
  onSubscribeMore: () => void
  isSelfServeDisabled: boolean
}

/** Number of all Lexmire modules. An agent with all of them has nothing left to subscribe to. */
const allModules = 11

export function SubscribedModules({ subscribedModules, onSubscribeMore, isSelfServeDisabled }: SubscribedModulesProps) {
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('lexmire-subscribed-modules')}>
      <Section title={formatMessage({ id: 'lexmire.subscribed_modules' })}>
        {subscribedModules.map(module => (
          <SubscribedModuleItem key={module.id} subscribedModule={module} />
        ))}
        {!isSelfServeDisabled && subscribedModules.length < allModules && (
          <Button type="secondary" onPress={onSubscribeMore}>
            <Button.Text>{formatMessage({ id: 'lexmire.subscribe_more' })}</Button.Text>
          </Button>
        )}
      </Section>
    </View>
  )
}
