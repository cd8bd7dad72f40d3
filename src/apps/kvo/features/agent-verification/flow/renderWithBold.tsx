import { Text } from '@vimble/packages/kelvaro'

/** Renders text between <b> and </b> in bold. With several texts on a page, `index` makes their React keys unique. */
export const renderWithBold = (text: string, index = 1) => (
  <>
    {text.split(/(<b>.*?<\/b>)/).map((part, position) => {
      const bold = part.match(/^<b>(.*)<\/b>$/)?.[1]
      if (bold === undefined) return part
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts never change their order
        <Text key={`${index}-${position}`} typography="label/s">
          {bold}
        </Text>
      )
    })}
  </>
)
