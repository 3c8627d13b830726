import {Component, type ReactNode} from 'react';

import {crashReporter} from '../utils/crashReporter';
import {AppContainerFC} from './AppContainerFC';
import {ReloadScreen} from './ReloadScreen';

/** An error that comes back within this time after a fresh drawing will not go away by drawing again. */
const REPEATED_ERROR_MS = 5000;

type Phase = 'drawn' | 'failed' | 'broken';

/** The root component, and the error boundary of the whole tree. */
export class AppContainer extends Component<object, {phase: Phase}> {
  state: {phase: Phase} = {phase: 'drawn'};

  private lastErrorAt = -Infinity;

  // Nothing may fail again while React recovers, so the fresh drawing starts one step later.
  static getDerivedStateFromError(): {phase: Phase} {
    return {phase: 'failed'};
  }

  componentDidCatch(error: Error): void {
    crashReporter.captureException(error);
    const isRepeated = Date.now() - this.lastErrorAt < REPEATED_ERROR_MS;
    this.lastErrorAt = Date.now();
    this.setState({phase: isRepeated ? 'broken' : 'drawn'});
  }

  render(): ReactNode {
    const {phase} = this.state;
    if (phase === 'broken') return <ReloadScreen />;
    return phase === 'drawn' && <AppContainerFC />;
  }
}
