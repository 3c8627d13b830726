import {Component, type ReactNode} from 'react';

import {crashReporter} from '../utils/crashReporter';
import {AppContainerFC} from './AppContainerFC';
import {FatalErrorScreen} from './FatalErrorScreen';

/**
 * After an error, the app is remounted. If it fails again within this time, remounting didn't help, so the reload
 * screen appears.
 */
const REPEATED_ERROR_WINDOW_MS = 5000;

type RenderPhase = 'rendered' | 'failed' | 'broken';

/** Root component and error boundary of the whole app. */
export class AppContainer extends Component<object, {phase: RenderPhase}> {
  state: {phase: RenderPhase} = {phase: 'rendered'};

  private lastErrorAt = -Infinity;

  // Render nothing until `componentDidCatch` remounts the app or shows the reload screen. If anything throws while
  // React recovers from an error, React unmounts the whole app, so the app must be rendered one step later.
  static getDerivedStateFromError(): {phase: RenderPhase} {
    return {phase: 'failed'};
  }

  componentDidCatch(error: Error): void {
    crashReporter.captureException(error);
    const isRepeated = Date.now() - this.lastErrorAt < REPEATED_ERROR_WINDOW_MS;
    this.lastErrorAt = Date.now();
    this.setState({phase: isRepeated ? 'broken' : 'rendered'});
  }

  render(): ReactNode {
    const {phase} = this.state;
    if (phase === 'broken') return <FatalErrorScreen />;
    return phase === 'rendered' && <AppContainerFC />;
  }
}
