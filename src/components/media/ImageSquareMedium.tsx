import {ImageContainer, type ImageContainerProps} from './ImageContainer';

/** As high as it is wide. */
export const ImageSquareMedium = ({style, ...rest}: ImageContainerProps) => (
  <ImageContainer {...rest} style={[{height: undefined, aspectRatio: 1}, style]} />
);
