/** A task of start-up. None of them can stop the app. */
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
