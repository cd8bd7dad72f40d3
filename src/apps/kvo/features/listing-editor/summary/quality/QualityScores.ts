import { listingBrasmereApi } from '../../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../../base/constants/build'
import { logFailure } from '../../../../base/logging/logFailure'
import { NetworkService } from '../../../../base/network/NetworkService'
import type { QualityCriterion } from './idealQualityScore'

interface ServerCriterion {
  id: string
  score: number
  step: string
  field?: string
}

/** Loads and stores the current criteria for the quality score of listings. */
export class QualityScores {
  data: QualityCriterion[] = []

  /** Loads the criteria. If that fails, keeps the previous ones. */
  async fetchQualityScores(): Promise<void> {
    try {
      const { unit } = await NetworkService.get<{ unit?: ServerCriterion[] }>(
        '/reference/listing/quality-score-criteria',
        { data: { region: COUNTRY } },
        null,
        listingBrasmereApi()
      )
      if (!unit) throw new Error('The response contains no criteria')
      this.data = this.transformData(unit)
    } catch (error) {
      logFailure('Error while fetchQualityScores', error)
    }
  }

  transformData(criteria: readonly ServerCriterion[]): QualityCriterion[] {
    return criteria.map(({ id, score, step, field = null }) => ({
      key: id,
      weight: score,
      step,
      field,
      property_type_group: []
    }))
  }

  getData(): QualityCriterion[] {
    return this.data
  }
}
