import { HeaderButton } from '@feature/listing-creation/flow/header/HeaderButton'
import { focusInto } from '@platform/accessibility/focusInto'
import { useNavigation } from '@react-navigation/native'
import { BulletedListOutline } from '@vimble/icons/BulletedListOutline'
import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { Icon } from '@vimble/packages/listing-creation'
import { useEffect, useRef, useState } from 'react'
import { Platform, StyleSheet, type Text } from 'react-native'
import { Module, ModuleStatus } from '../../../base/constants/listingModules'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { AppActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ModuleName, ModuleRecord } from '../store/states'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'
import { Navbar } from './Navbar'
import { ProgressPanel } from './ProgressPanel'
import { validateListing } from './validation'

const isCompleted = ({ status }: Pick<ModuleRecord, 'status'>) =>
  status === ModuleStatus.Complete || status === ModuleStatus.Error

/** Validates the modules that the agent has completed, except the active one, and marks those with errors. */
async function checkModules(store: Lcv3Store): Promise<void> {
  const skipValidation = (status: ModuleRecord['status']) => !isCompleted({ status })
  const errorModules = Object.keys(await validateListing({ store, startIndex: 0, skipValidation })) as ModuleName[]
  const { modules, activeModuleIndex } = store.app
  const ignoredModules = modules
    .filter((module, index) => index === activeModuleIndex || !isCompleted(module))
    .map(({ name }) => name)
  store.appDispatch({ type: AppActions.UpdateModulesStatus, payload: { errorModules, ignoredModules } })
}

/** Title of the active module, with buttons for the progress panel and for leaving the flow. */
export function Header() {
  const store = useLcv3Store()
  const navigation = useNavigation()
  const { formatMessage } = useLocalize()
  const [isPanelOpen, setPanelOpen] = useState(false)
  const name = useLcv3Selector(({ app }) => app.modules[app.activeModuleIndex]?.name ?? Module.ListingType)

  const heading = useRef<Text>(null)
  const lastName = useRef(name)
  useEffect(() => {
    if (lastName.current === name) return
    lastName.current = name
    // In browsers, screen readers announce the new title by themselves.
    if (Platform.OS !== 'web') focusInto(heading.current)
  }, [name])

  const openPanel = () => {
    setPanelOpen(true)
    void checkModules(store)
  }
  return (
    <>
      <Navbar style={styles.bar}>
        <Navbar.LeftSlot
          id="lcv3-progress"
          aria-label={formatMessage({ id: 'progress.heading' })}
          aria-expanded={isPanelOpen}
          onPress={openPanel}
        >
          <Icon icon={BulletedListOutline} />
        </Navbar.LeftSlot>
        <Navbar.Headline ref={heading} text={formatMessage({ id: `module.title.${name}` })} />
        <Navbar.RightSlot>
          <HeaderButton
            icon={CrossedLargeCloseOutline}
            label={formatMessage({ id: 'progress.leave' })}
            onPress={navigation.goBack}
          />
        </Navbar.RightSlot>
      </Navbar>
      <ProgressPanel isVisible={isPanelOpen} onClose={() => setPanelOpen(false)} />
    </>
  )
}

const styles = StyleSheet.create({ bar: { gap: 16, paddingHorizontal: 16, paddingVertical: 20 } })
