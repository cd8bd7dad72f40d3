/*
 * Builds the segment control from the listingCreation entry of the table.
 */
import { createSegment } from '../../segment/createSegment'
import { packages } from '../table'

export const Segment = createSegment(packages.listingCreation)
