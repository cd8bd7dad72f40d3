import { View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import type { EditedListing } from '../listing/EditedListing'
import { MediaGrid } from './MediaGrid'
import { SectionHead } from './SectionHead'
import type { Dragging } from './useFormScroll'
import { useOpenImageEditor } from './useOpenImageEditor'

export function FloorplanSection({ listing, dragging }: { listing?: EditedListing; dragging: Dragging }) {
  const openImageEditor = useOpenImageEditor('floorplan', listing)
  return (
    <View style={{ gap: 12 }}>
      <SectionHead title={translate('floorplan_title')} description={translate('floorplan_description')} />
      <MediaGrid
        section="floorplan"
        addTitle={translate('floorplan_add')}
        onPressImage={openImageEditor}
        dragging={dragging}
      />
    </View>
  )
}
