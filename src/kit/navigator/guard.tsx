import { Component, type ReactNode } from 'react'

interface GuardProps {
  /** What to show in their place; `again` draws them anew. */
  instead: (again: () => void) => ReactNode
  children: ReactNode
}

/** Children that can't be drawn take themselves away, not the whole app. A page's translator, say, moves what React has drawn. */
export class Guard extends Component<GuardProps, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true })
  override state = { hasFailed: false }
  override componentDidCatch(error: Error) {
    reportError(error)
  }
  override render() {
    const { instead, children } = this.props
    return this.state.hasFailed ? instead(() => this.setState({ hasFailed: false })) : children
  }
}
