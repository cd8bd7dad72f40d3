import { useApolloClient } from '@apollo/client/react'
import { networkState } from '@platform/networkState'
import { useMemo, useState } from 'react'
import { usePages } from '../../../../base/requests/usePages'
import { GALLERY_PHOTO_QUERY, type GalleryVariables } from './GALLERY_PHOTO_QUERY'
import { photosOf } from './photosOf'

export const PAGE_SIZE = 50

/** Only what the phone knows for certain counts. */
export const isOffline = () =>
  networkState.fetch().then(
    ({ isConnected }) => isConnected === false,
    () => false
  )

/** The photos of a building, page by page, each with its place among them. */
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
      // The service does not say whether there are more.
      const isFull = (gallery.data?.length ?? 0) >= limit
      // Photos of auctions have no pages.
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
