import {Component, type ReactNode} from 'react';

import {crashReporter} from '../utils/crashReporter';
import {AppContainerFC} from './AppContainerFC';
import {ReloadScreen} from './ReloadScreen';

/** An error that comes back within this time after a fresh drawing will not go away by drawing again. */
const REPEATED_ERROR_WINDOW_MS = 5000;

type RenderPhase = 'drawn' | 'failed' | 'broken';

/** The root component, and the error boundary of the whole tree. */
export class AppContainer extends Component<object, {phase: RenderPhase}> {
  state: {phase: RenderPhase} = {phase: 'drawn'};

  private lastErrorAt = -Infinity;

  // Nothing may fail again while React recovers, so the fresh drawing starts one step later.
  static getDerivedStateFromError(): {phase: RenderPhase} {
    return {phase: 'failed'};
  }

  componentDidCatch(error: Error): void {
    crashReporter.captureException(error);
    const isRepeated = Date.now() - this.lastErrorAt < REPEATED_ERROR_WINDOW_MS;
    this.lastErrorAt = Date.now();
    this.setState({phase: isRepeated ? 'broken' : 'drawn'});
  }

  render(): ReactNode {
    const {phase} = this.state;
    if (phase === 'broken') return <ReloadScreen />;
    return phase === 'drawn' && <AppContainerFC />;
  }
}
