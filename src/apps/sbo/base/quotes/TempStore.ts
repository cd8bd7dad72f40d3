import type { TierOption } from './Quote'

type Options = TierOption[] | null

const nothing = { options: null as Options, otherOptions: null as Options, contractIndex: null as number | null }

/** Remembers the tiers selected for the listing that is being created, until it is published. */
export class TempStore {
  private static instance?: TempStore
  private kept = nothing

  static getInstance(): TempStore {
    TempStore.instance ??= new TempStore()
    return TempStore.instance
  }

  getPreviousSelectUpgrades = () => this.kept.options
  setPreviousSelectUpgrades = (options: Options) => this.keep({ options })
  getPreviousSelectUpgrades2 = () => this.kept.otherOptions
  setPreviousSelectUpgrades2 = (otherOptions: Options) => this.keep({ otherOptions })
  getPreviousSelectedContractIndex = () => this.kept.contractIndex
  setPreviousSelectedContractIndex = (contractIndex: number | null) => this.keep({ contractIndex })
  clearUpgrades = () => this.keep(nothing)

  private keep(more: Partial<typeof nothing>): void {
    this.kept = { ...this.kept, ...more }
  }
}
