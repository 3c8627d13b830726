import {ImageContainer, type ImageContainerProps} from './ImageContainer';

export const ImageSquareMedium = ({style, ...rest}: ImageContainerProps) => (
  <ImageContainer {...rest} style={[{height: undefined, aspectRatio: 1}, style]} />
);
