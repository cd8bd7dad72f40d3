import { makeAutoObservable, observable } from 'mobx'

export interface Widget {
  id: string
  /** The kind of widget. */
  layoutType: string
  title?: string
  data?: unknown
  cta?: string
}

/** What the home screen shows to the signed-in agent. */
export class Dashboard {
  /** Links that arrive at the start wait until the home screen is there. */
  isDashboardMounted = false
  /** Keys of the widgets, from top to bottom. */
  layout: string[] = []
  widgets: Record<string, Widget> = {}

  constructor() {
    makeAutoObservable(this, { layout: observable.ref, widgets: observable.ref }, { autoBind: true })
  }

  /** Takes a widget off the screen. */
  onDismissWidget(id: string) {
    this.layout = this.layout.filter(key => this.widgets[key]?.id !== id)
  }

  clear() {
    this.isDashboardMounted = false
    this.layout = []
    this.widgets = {}
  }
}
