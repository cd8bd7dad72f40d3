import { crashReports } from '@platform/vendors/crashReports'
import { Component, type ComponentType, type ErrorInfo, type PropsWithChildren } from 'react'
import { Platform } from '../../../kit/theme'
import type { Widget } from '../../../stores/Dashboard'
import { registry } from './registry'

interface WidgetFactoryProps {
  /** Keys of the widgets, from top to bottom. */
  layout?: readonly string[]
  widgets?: Record<string, Partial<Widget> | null | undefined>
}

/** Renders the dashboard's widgets. Leaves out those that this version doesn't know. */
export const WidgetFactory = ({ layout = [], widgets = {} }: WidgetFactoryProps) =>
  layout.map((key, index) => {
    const record = widgets[key]
    const name = Platform.Capitalize(record?.layoutType ?? '')
    const WidgetComponent = Object.hasOwn(registry, name) ? (registry[name] as ComponentType<object>) : undefined
    const isRepeated = layout.indexOf(key) !== index
    return WidgetComponent ? (
      <WidgetErrorBoundary key={isRepeated ? `${key} ${index}` : key} record={record}>
        <WidgetComponent {...record} />
      </WidgetErrorBoundary>
    ) : null
  })

type WidgetErrorBoundaryProps = PropsWithChildren<{ record: unknown }>

/** Error boundary that hides a widget after a render error, until the widget gets new data. */
class WidgetErrorBoundary extends Component<WidgetErrorBoundaryProps, { failed?: unknown }> {
  override state: { failed?: unknown } = {}

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    crashReports.report(error, { componentStack })
  }

  static getDerivedStateFromError = () => ({ failed: true })

  override componentDidUpdate({ record }: WidgetErrorBoundaryProps) {
    if (this.state.failed && record !== this.props.record) this.setState({ failed: undefined })
  }

  override render() {
    return this.state.failed ? null : this.props.children
  }
}
