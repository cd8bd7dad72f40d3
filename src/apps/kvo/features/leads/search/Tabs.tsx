import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { VimbleTabs } from '../../../kit/pages/VimbleTabs'
import { useStore } from '../../../stores/StoreProvider'

/** Switches between searching for listings and for enquirers. */
export const Tabs = observer(() => {
  const { leads } = useStore()
  const { formatMessage } = useLocalize()
  const [selected, setSelected] = useState(leads.searchOptions.tabIndex)
  const select = (index: number) => {
    if (index === selected) return
    setSelected(index)
    leads.changeSearchTabIndex(index)
  }
  return (
    <VimbleTabs
      id="lead-search-tabs"
      items={[
        { text: formatMessage({ id: 'lead.search.tab.listing' }) },
        { text: formatMessage({ id: 'lead.search.tab.enquirer' }) }
      ]}
      selectedIndex={selected}
      onTabChange={select}
    />
  )
})
