/*
 * Answers the GraphQL query for a building's stock photos without storing any list of them. The
 * resolver looks up the project, takes its photo count from the constants and turns the requested
 * page into a range of photo numbers, from which the picture URLs are built.
 */
import type { SchemaPart } from './SchemaPart'

/** Number of photos by building. Other buildings have `defaultCount` photos. */
const counts: Record<string, number> = { 'Menara Selasih': 500, 'Taman Duta KLCC': 0 }
const defaultCount = 12
const withAuctions = ['Kiara Cempaka']
const sizes = [150, 300, 1200]

interface Search {
  level5Id?: string | null
  page?: string | null
  limit?: number | null
  isAuction?: boolean | null
}

/** GraphQL schema for the stock photos of a building, which listings in the building can use. */
export const galleries: SchemaPart = {
  schema: `
    extend type Query { galleries(level5Id: String, page: String, limit: Int, isAuction: Boolean): Gallery }
    type Gallery { data: [GalleryPhoto!]!, variables: GallerySizes, vennickUrls: [AuctionPhoto!] }
    type GalleryPhoto { templateUrl: String, imageSourceCode: Int }
    type GallerySizes { size: [Int!] }
    type AuctionPhoto { url: String, width: Int, height: Int, imageSourceCode: Int }`,
  Query: {
    galleries({ level5Id, page, limit, isAuction }: Search, { var: { world } }) {
      const project = world.projects.get(level5Id?.replace(/^n-/, ''))
      // A missing or zero limit becomes 50, and a missing, zero or non-numeric page becomes 1.
      const [size, current] = [limit || 50, Number(page) || 1]
      // `??` keeps an explicit count of 0. Unknown and unverified buildings get no photos.
      const count = project && !project.isUnverified ? (counts[project.name.en] ?? defaultCount) : 0
      const first = (current - 1) * size
      // With 12 photos and a limit of 10, page 2 starts at 10 and yields only 10 and 11; page 3 is
      // empty.
      const numbers = Array.from({ length: Math.max(0, Math.min(size, count - first)) }, (_, index) => first + index)
      const kinds = ['building', 'room', 'kitchen', 'bedroom'] as const
      const photo = (number: number) => world.picture(kinds[number % 4]!, `gallery-${project?.id}-${number}`)
      const hasAuctions = isAuction && current === 1 && project && withAuctions.includes(project.name.en)
      // `{size}` is literal text in the URL, to be replaced with one of the sizes in `variables`.
      return {
        data: numbers.map(number => ({ templateUrl: `${photo(number)}?size={size}`, imageSourceCode: 1 })),
        variables: { size: sizes },
        vennickUrls: hasAuctions
          ? [-1, -2].map(number => ({ url: photo(-number), width: 1200, height: 900, imageSourceCode: 2 }))
          : []
      }
    }
  }
}
