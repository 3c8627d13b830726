/*
 * Gives the benchmarks one shape, whose measurement resolves to report lines, and formats their
 * numbers.
 */
import type {Browser} from '@playwright/test';

import type {DevBackend} from '../../devBackend/startDevBackend';

export interface Benchmark {
  name: string;
  measure(tools: {browser: Browser; backend: DevBackend}): Promise<string[]>;
}

/**
 * Sorts a copy; an even count gives the upper middle value: 3 for [1, 2, 3, 4].
 */
export const median = (values: number[]): number => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

export const formatMs = (value: number): string => `${Math.round(value)} ms`;
