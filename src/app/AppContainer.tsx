import {Component, type ReactNode} from 'react';

import {crashReporter} from '../utils/crashReporter';
import {AppContainerFC} from './AppContainerFC';
import {ReloadScreen} from './ReloadScreen';

/** An error that comes back within this time after a fresh drawing will not go away by drawing again. */
const REPEATED_ERROR_MS = 5000;

interface AppContainerState {
  drawing: number;
  isBroken: boolean;
}

/** The root component, and the error boundary of the whole tree. */
export class AppContainer extends Component<object, AppContainerState> {
  state: AppContainerState = {drawing: 0, isBroken: false};

  private lastErrorAt = -Infinity;

  componentDidCatch(error: Error): void {
    crashReporter.captureException(error);
    const now = Date.now();
    const isRepeated = now - this.lastErrorAt < REPEATED_ERROR_MS;
    this.lastErrorAt = now;
    this.setState(({drawing}) => ({drawing: drawing + 1, isBroken: isRepeated}));
  }

  render(): ReactNode {
    return this.state.isBroken ? <ReloadScreen /> : <AppContainerFC key={this.state.drawing} />;
  }
}
