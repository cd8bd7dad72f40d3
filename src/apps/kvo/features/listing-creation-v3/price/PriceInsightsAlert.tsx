import { Alert } from '@vimble/packages/listing-creation/Alert'

export const PriceInsightsAlert = ({ text }: { text: string }) => (
  <Alert color="gray">
    <Alert.Icon />
    <Alert.Layout>
      <Alert.Layout.BodyText numberOfLines={undefined}>{text}</Alert.Layout.BodyText>
    </Alert.Layout>
  </Alert>
)
