import type {HttpResponseNormalizer} from './HttpClient';

export const HttpResponseNormalizerNoop: HttpResponseNormalizer = {normalize: response => response};
