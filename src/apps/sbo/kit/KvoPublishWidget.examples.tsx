import { examples } from '@vimble/catalogue/Examples'
import { useState } from 'react'
import { Sample } from './examples/Sample'
import { KvoPublishWidget } from './KvoPublishWidget'

export default examples('Sembrio: publishing', { core: {} }, () => ({
  'On both marketplaces': () => {
    const [isOn, setOn] = useState(true)
    return (
      <Sample>
        <KvoPublishWidget isPostCrossListing={isOn} onEnableCrossListing={() => setOn(!isOn)} />
      </Sample>
    )
  }
}))
