import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import { observer } from 'mobx-react-lite'
import { MainHeader } from '../../../kit/header-options/MainHeader'
import { useStore } from '../../../stores/StoreProvider'
import { EditListingTabs } from './EditListingTabs'
import { stepOf } from './steps'

export const EditListingHeader = observer(function EditListingHeader(props: NativeStackHeaderProps) {
  const { editListing } = useStore()
  if (!editListing.isHeaderShown) return null
  return (
    <>
      <MainHeader {...props} />
      <EditListingTabs current={stepOf(props.route.name)} />
    </>
  )
})
