import { makeAutoObservable } from 'mobx'
import type { AppState } from './AppState'

export class Segment {
  segmentRankData = new Map<string, true>()

  constructor(readonly appStateStore: AppState) {
    makeAutoObservable(this, { appStateStore: false }, { autoBind: true })
  }

  addSegmentRank(key: string) {
    this.segmentRankData.set(key, true)
  }
}
