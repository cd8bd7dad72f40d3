import type { TierOption } from './Quote'

type Options = TierOption[] | null

const emptySelection = { options: null as Options, otherOptions: null as Options, contractIndex: null as number | null }

/** Remembers the tiers selected for the listing that is being created, until it is published. */
export class TempStore {
  private static instance?: TempStore
  private selection = emptySelection

  static getInstance(): TempStore {
    TempStore.instance ??= new TempStore()
    return TempStore.instance
  }

  getPreviousSelectUpgrades = () => this.selection.options
  setPreviousSelectUpgrades = (options: Options) => this.change({ options })
  getPreviousSelectUpgrades2 = () => this.selection.otherOptions
  setPreviousSelectUpgrades2 = (otherOptions: Options) => this.change({ otherOptions })
  getPreviousSelectedContractIndex = () => this.selection.contractIndex
  setPreviousSelectedContractIndex = (contractIndex: number | null) => this.change({ contractIndex })
  clearUpgrades = () => this.change(emptySelection)

  private change(changes: Partial<typeof emptySelection>): void {
    this.selection = { ...this.selection, ...changes }
  }
}
