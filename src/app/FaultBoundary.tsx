import { Component, type ReactNode } from 'react';
import { logFault } from '@/platform/faultLog';

type Props = {
  children: ReactNode;
  /** Takes the place of what can't be drawn. */
  instead: (drawAgain: () => void) => ReactNode;
};

/** What throws while it is drawn costs what stands in here, not the app. */
export class FaultBoundary extends Component<Props, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });
  state = { hasFailed: false };

  componentDidCatch(fault: unknown) {
    logFault(fault);
  }

  render() {
    const { children, instead } = this.props;
    return this.state.hasFailed ? instead(() => this.setState({ hasFailed: false })) : children;
  }
}
