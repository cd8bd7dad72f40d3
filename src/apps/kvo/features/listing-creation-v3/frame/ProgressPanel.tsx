import { SidePanel } from '@feature/listing-creation/flow/panel/SidePanel'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useLcv3Store, useStoreValue } from '../store/useLcv3Store'
import { validateAndProceed } from './moduleNavigation'
import { ProgressTab } from './ProgressTab'
import { VersionToggle } from './VersionToggle'

interface ProgressPanelProps {
  isVisible: boolean
  onClose: () => void
}

/** Side panel that lists the modules and their status. */
export function ProgressPanel({ isVisible, onClose }: ProgressPanelProps) {
  const { formatMessage } = useLocalize()
  const store = useLcv3Store()
  const modules = useStoreValue('app.modules')
  const active = useStoreValue('app.activeModuleIndex')

  const open = (moduleIndex: number) => {
    onClose()
    void validateAndProceed(store, { moduleIndex })
  }
  return (
    <SidePanel
      isVisible={isVisible}
      onClose={onClose}
      title={formatMessage({ id: 'progress.heading' })}
      closeLabel={formatMessage({ id: 'common.close' })}
    >
      <View style={{ gap: 8 }}>
        {modules.map(({ name, status }, index) => (
          <ProgressTab
            key={name}
            text={formatMessage({ id: `module.title.${name}` })}
            isActive={index === active}
            status={status}
            onPress={() => open(index)}
            dataTestId={`progress-tab-${name}`}
          />
        ))}
        <VersionToggle />
      </View>
    </SidePanel>
  )
}
