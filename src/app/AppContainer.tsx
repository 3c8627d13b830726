import {Component, type ReactNode} from 'react';

import {crashReporter} from '../utils/crashReporter';
import {AppContainerFC} from './AppContainerFC';
import {ReloadScreen} from './ReloadScreen';

/** An error that comes back within this time after a fresh drawing will not go away by drawing again. */
const REPEATED_ERROR_MS = 5000;

interface Failure {
  at: number;
}

interface AppContainerState {
  latest?: Failure;
  handled?: Failure;
  drawing: number;
  isBroken: boolean;
}

/** The root component, and the error boundary of the whole tree. */
export class AppContainer extends Component<object, AppContainerState> {
  state: AppContainerState = {drawing: 0, isBroken: false};

  static getDerivedStateFromError(): Partial<AppContainerState> {
    return {latest: {at: Date.now()}};
  }

  static getDerivedStateFromProps(_props: object, state: AppContainerState): Partial<AppContainerState> | null {
    const {latest, handled, drawing} = state;
    if (!latest || latest === handled) return null;
    const isBroken = handled !== undefined && latest.at - handled.at < REPEATED_ERROR_MS;
    return {handled: latest, drawing: drawing + 1, isBroken};
  }

  componentDidCatch(error: Error): void {
    crashReporter.captureException(error);
  }

  render(): ReactNode {
    return this.state.isBroken ? <ReloadScreen /> : <AppContainerFC key={this.state.drawing} />;
  }
}
