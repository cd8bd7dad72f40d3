import { useApolloClient } from '@apollo/client/react'
import { networkState } from '@platform/network/networkState'
import { useMemo, useState } from 'react'
import { usePages } from '../../../../base/requests/usePages'
import { GALLERY_PHOTO_QUERY, type GalleryVariables } from './GALLERY_PHOTO_QUERY'
import { photosOf } from './photosOf'

export const PAGE_SIZE = 50

/** Resolves to true only if the phone is certain to be offline. */
export const isOffline = () =>
  networkState.fetch().then(
    ({ isConnected }) => isConnected === false,
    () => false
  )

/** Loads the photos of a building page by page. The ID of a photo is its index in the list. */
export function useGallery(input: GalleryVariables) {
  const client = useApolloClient()
  const [hasNetwork, setHasNetwork] = useState(true)
  const { limit = PAGE_SIZE } = input

  const { items, ...pages } = usePages(JSON.stringify(input), async next => {
    const page = next ?? input.page ?? '1'
    try {
      const variables = { ...input, page, limit }
      const { data } = await client.query({ query: GALLERY_PHOTO_QUERY, variables, fetchPolicy: 'network-only' })
      const gallery = data?.galleries ?? {}
      // The service doesn't say whether there are more pages, so assume that a full page isn't the last one.
      const isFull = (gallery.data?.length ?? 0) >= limit
      // Photos from auction listings aren't split into pages, so only the first page adds them.
      const photos = photosOf(next ? { ...gallery, vennickUrls: null } : gallery)
      return { data: photos, pagination: { nextPageToken: isFull ? String(Number(page) + 1) : null } }
    } catch (error) {
      setHasNetwork(!(await isOffline()))
      throw error
    }
  })
  const photos = useMemo(() => items?.map((photo, id) => ({ ...photo, id })), [items])
  return { ...pages, photos, hasNetwork }
}
