import {Component, type PropsWithChildren, type ReactNode} from 'react'
import {crashReports} from '@/platform/crashReports'

type GuardProps = PropsWithChildren<{
  /** When this value changes, the content is rendered again after a failure. */
  of?: unknown
  /** Shown in place of content that can't be rendered; nothing without it. */
  renderFailure?: (retry: () => void) => ReactNode
}>

interface GuardState {
  of?: unknown
  hasFailed: boolean
}

/**
 * Catches an error while its content is rendered. Without it one odd value of the clinic's closes the app
 * on a phone.
 */
export class Guard extends Component<GuardProps, GuardState> {
  override state: GuardState = {hasFailed: false}

  static getDerivedStateFromProps = ({of}: GuardProps, state: GuardState) =>
    of === state.of ? null : {of, hasFailed: false}

  static getDerivedStateFromError = () => ({hasFailed: true})

  override componentDidCatch(error: Error) {
    const context = 'What can’t be drawn'
    crashReports.recordError(error, context)
    crashReports.report(error, {severity: 'error', context})
  }

  private retry = () => this.setState({hasFailed: false})

  override render() {
    const {children, renderFailure} = this.props
    return this.state.hasFailed ? renderFailure?.(this.retry) : children
  }
}
