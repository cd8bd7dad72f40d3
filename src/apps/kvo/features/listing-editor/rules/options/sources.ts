import { COUNTRY, Countries } from '../../../../base/constants/build'
import { ListingTypeCodes } from '../../../../stores/listings/ListingTypeCodes'
import { ReferenceData as Tables } from '../../../../stores/reference-data/ReferenceData'
import type { ListingRecord } from '../../record/ListingRecord'
import { ROOM_MARK } from '../../record/listingType'
import { read } from '../../record/paths'
import { isBusiness } from '../propertyOf'
import { type Option, ReferenceData } from './ReferenceData'

/** Options from the reference data on the device. */
abstract class TableOptions extends ReferenceData {
  protected readonly tables = new Tables(this.appStateStore)

  protected parentOf(listing: ListingRecord): string {
    return this.parentCode ? String([read(listing, this.parentCode)].flat()[0] ?? '') : ''
  }
}

/** Codes of the two groups into which some lists are divided: for homes and for commercial property. */
const kinds = ['residential', 'commercial']

/** Options from a list in the reference data. Some lists end with the option "not specified". */
export class FieldReferenceData extends TableOptions {
  override async getOptions(listing: ListingRecord): Promise<Option[]> {
    const { code, tables } = this
    // Features are one level deeper, below their categories.
    const depth = code === 'unitFeatures' ? 2 : 1
    const [first] = await tables.getAllReferenceDataChildrenFor(code)
    if (first && kinds.includes(first.code)) {
      // Offer the types of both homes and commercial property, because the agent may switch between the two.
      if (code === 'propertyTypes') return tables.getAllReferenceDataChildrenFor(code, false, 2)
      const kind = kinds[isBusiness(listing) ? 1 : 0]
      return tables.getAllReferenceDataChildrenFor(`${code}.${kind}`, true, depth)
    }
    return first ? tables.getAllReferenceDataChildrenFor(code, true, depth) : super.getOptions(listing)
  }
}

/** Includes the listing's current value, because other listing editors have more options. */
export class FieldOrStoredReferenceData extends FieldReferenceData {
  override async getOptions(listing: ListingRecord): Promise<Option[]> {
    const options = await super.getOptions(listing)
    const code = this.parentOf(listing)
    if (!code || code === String(ROOM_MARK) || options.some(option => option.code === code)) return options
    return [...options, { code, description: code === 'sqm' ? this.text('sqm') : code }]
  }
}

/** Options that depend on the value of another field. */
export class ParentReferenceData extends TableOptions {
  override async getOptions(listing: ListingRecord): Promise<Option[]> {
    const parent = this.parentOf(listing)
    if (!parent) return []
    const places = [this.code, ...kinds.map(kind => `${this.code}.${kind}`)]
    const lists = places.map(place => this.tables.getAllReferenceDataChildrenFor(`${place}.${parent}`))
    return (await Promise.all(lists)).flat()
  }
}

/** Options for the listing type. Commercial property can't be listed as a room for rent. */
export class CommercialListingTypeReferenceData extends FieldReferenceData {
  override async getOptions(listing: ListingRecord): Promise<Option[]> {
    const options = await super.getOptions(listing)
    return isBusiness(listing) ? options.filter(({ code }) => code !== ListingTypeCodes.Room) : options
  }
}

export class GeoRegionsReferenceData extends TableOptions {
  override getOptions(_listing: ListingRecord): Promise<Option[]> {
    return this.tables.getRegions()
  }
}

export class GeoDistrictsReferenceData extends TableOptions {
  override async getOptions(listing: ListingRecord): Promise<Option[]> {
    const region = this.parentOf(listing)
    // Return an empty list after an error, because `getDistricts` rejects for regions without districts.
    return region ? this.tables.getDistricts(region).catch(() => []) : []
  }
}

export class GeoAreas extends TableOptions {
  override async getOptions(listing: ListingRecord): Promise<Option[]> {
    const district = this.parentOf(listing)
    const areas = district ? await this.tables.getAreas(district).catch(() => []) : []
    return COUNTRY === Countries.My && district ? [...areas, { code: 'other', description: this.text('other') }] : areas
  }
}

/** Options for the unit's floor: all floors of the building, or none if their number is unknown. */
export class LimitedFloors extends ReferenceData {
  override async getOptions(listing: ListingRecord): Promise<Option[]> {
    const floors = Number.parseInt(String(this.parentCode && read(listing, this.parentCode)), 10) || 0
    return Array.from({ length: Math.min(floors, 200) }, (_, index) => {
      const code = String(index + 1)
      return { code, description: code }
    })
  }
}

export class LocationTenureOptions extends FieldReferenceData {}

export class TitleTypeOptional extends FieldReferenceData {
  override async getOptions(listing: ListingRecord): Promise<Option[]> {
    return [...(await super.getOptions(listing)), { code: 'NA', description: this.text('unspecified') }]
  }
}

export class LiveTourOptions extends ReferenceData {
  override async getOptions(_listing: ListingRecord): Promise<Option[]> {
    return [
      { code: 'AVAILABLE', description: this.text('yes') },
      { code: 'UNAVAILABLE', description: this.text('no') }
    ]
  }
}

export class BumiLotOptions extends ReferenceData {
  override async getOptions(_listing: ListingRecord): Promise<Option[]> {
    return [
      { code: 'BUMI_LOT', description: this.text('yes') },
      { code: 'NON_BUMI_LOT', description: this.text('no') },
      { code: 'NONE', description: this.text('unspecified') }
    ]
  }
}

/** The options "yes" and "no". Despite the name, other fields use them, too. */
export class RampOptions extends ReferenceData {
  override async getOptions(_listing: ListingRecord): Promise<Option[]> {
    return [
      { code: 'YES', description: this.text('yes') },
      { code: 'NO', description: this.text('no') }
    ]
  }
}

export class HighCeilingOptions extends RampOptions {}
