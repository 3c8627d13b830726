import type {CustomBlockRenderer} from '@native-html/render';

import {useOpenMedia} from './useOpenMedia';
import {Video} from './Video';

export const VideoRenderer: CustomBlockRenderer = function VideoRenderer({tnode}) {
  const openMedia = useOpenMedia();
  const {src} = tnode.attributes;
  return src ? <Video uri={src} onPress={openMedia && (() => openMedia(src))} /> : null;
};
