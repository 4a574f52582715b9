import { Component, type ReactNode } from 'react';
import { reportDrawing, reportUncaught } from '../reports/errorReports';
import { ErrorPage } from './ErrorPage';
import { keptAnswers } from './keptAnswers';

interface ErrorGuardProps {
  children: ReactNode;
  /** Stands in place of what cannot be drawn. */
  instead?: ReactNode;
  onFailure?: () => void;
}

/** Keeps what cannot be drawn from leaving the module blank. */
export class ErrorGuard extends Component<ErrorGuardProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidMount() {
    reportUncaught();
  }

  override componentDidCatch(error: unknown) {
    reportDrawing(error);
    keptAnswers.forget();
    this.props.onFailure?.();
  }

  override render() {
    const { children, instead = <ErrorPage /> } = this.props;
    return this.state.hasFailed ? instead : children;
  }
}
