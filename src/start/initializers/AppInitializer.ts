/** A start-up task. If it fails, the app starts anyway. */
export abstract class AppInitializer {
  protected abstract execute(): Promise<void>

  protected onError(_error: unknown): void {}

  async initialize(): Promise<void> {
    try {
      await this.execute()
    } catch (error) {
      this.onError(error)
    }
  }
}
