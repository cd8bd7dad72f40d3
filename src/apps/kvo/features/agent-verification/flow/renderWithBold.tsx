import { Text } from '@vimble/packages/kelvaro'

/** Renders text between <b> and </b> in bold. `index` keeps the keys of several texts on a page apart. */
export const renderWithBold = (text: string, index = 1) => (
  <>
    {text.split(/(<b>.*?<\/b>)/).map((part, position) => {
      const bold = part.match(/^<b>(.*)<\/b>$/)?.[1]
      if (bold === undefined) return part
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts never change places
        <Text key={`${index}-${position}`} typography="label/s">
          {bold}
        </Text>
      )
    })}
  </>
)
