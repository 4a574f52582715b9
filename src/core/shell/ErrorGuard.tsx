import { Component, type ReactNode } from 'react';
import { ErrorPage } from './ErrorPage';
import { reportDrawing, reportUncaught } from './errorReports';

/** Keeps a screen that cannot be drawn from leaving the module blank. */
export class ErrorGuard extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidMount() {
    reportUncaught();
  }

  override componentDidCatch(error: unknown) {
    reportDrawing(error);
  }

  override render() {
    return this.state.hasFailed ? <ErrorPage /> : this.props.children;
  }
}
