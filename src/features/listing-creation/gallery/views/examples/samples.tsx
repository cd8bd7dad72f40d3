import { Button } from '@vimble/packages/listing-creation/Button'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { GalleryMediaItem } from '../types'

/** Creates a landscape image with a number, which shows how the image is rotated. */
export const photo = (name: string, colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="420" viewBox="0 0 320 210"><path fill="${colour}" d="M0 0h320v210H0z"/><path fill="#FFF" opacity=".5" d="M0 150h320v60H0zM130 30h60v50h-60z"/><text x="160" y="140" font-size="40" text-anchor="middle" fill="white" font-family="sans-serif">${name}</text></svg>`
  )}`

const colours = ['#2F6690', '#3A7D44', '#B5651D', '#6B4E71', '#A23B3B', '#0F858A']

export const photos = (count: number): GalleryMediaItem[] =>
  Array.from({ length: count }, (_, index) => {
    const picture = photo(String(index + 1), colours[index % colours.length]!)
    return { id: index + 1, V150: picture, V550: picture, statusCode: 'ACT' }
  })

/** A page with the padding of a step, as wide as the window. */
export const Step = ({ children }: { children: ReactNode }) => <View style={styles.step}>{children}</View>

interface OpenerProps {
  label: string
  children: (isOpen: boolean, close: () => void) => ReactNode
}

export function Opener({ label, children }: OpenerProps) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <Button type="secondary" onPress={() => setOpen(true)}>
        <Button.Text>{label}</Button.Text>
      </Button>
      {children(isOpen, () => setOpen(false))}
    </>
  )
}

const styles = StyleSheet.create({ step: { paddingTop: 20 } })
