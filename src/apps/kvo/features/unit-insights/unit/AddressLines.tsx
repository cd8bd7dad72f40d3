import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { toTitleCase } from '../../../base/formats/strings'

function Line({ name, text }: { name: string; text: string }) {
  return (
    <Text {...injectViewId(`property-preview-address-${name}`)} typography="body/xs" color="text/active/secondary">
      {text}
    </Text>
  )
}

export const HdbAddress = ({ storey, unitAddress }: { storey: string; unitAddress: string }) => (
  <>
    <Line name="street" text={`Blk ${unitAddress}`} />
    <Line name="storey" text={`Floor ${storey}`} />
  </>
)

export const NonHdbAddress = ({ unitAddress }: { unitAddress: string }) => (
  <Line name="street" text={toTitleCase(unitAddress)} />
)
